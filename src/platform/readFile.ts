/** The content of a file of the device, in Base64. */
export async function readFileBase64(path: string): Promise<string> {
  const { File } = await import('expo-file-system');
  return new File(path.includes('://') ? path : `file://${path}`).base64();
}
