/** Opens the browser's share sheet, or copies the text where there is none. */
export async function shareText(text: string): Promise<'offered' | 'copied'> {
  if (navigator.share) {
    await navigator.share({ text });
    return 'offered';
  }
  await navigator.clipboard.writeText(text);
  return 'copied';
}
