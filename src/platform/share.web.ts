/** Where the browser has no share sheet, the text is downloaded. */
export async function shareText(title: string, text: string, fileName: string): Promise<void> {
  if (navigator.share) return navigator.share({ title, text });
  const address = URL.createObjectURL(new Blob([text]));
  const link = document.createElement('a');
  link.href = address;
  link.download = fileName;
  link.click();
  URL.revokeObjectURL(address);
}
