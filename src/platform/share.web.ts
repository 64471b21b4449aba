/** Opens the browser's share sheet, or copies the text where there is none. */
export async function shareText(text: string) {
  if (navigator.share) await navigator.share({ text });
  else await navigator.clipboard.writeText(text);
}
