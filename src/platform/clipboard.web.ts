/** Rejects when the browser refuses, so that "copied" is only shown when it is true. */
export async function copyText(text: string): Promise<void> {
  await navigator.clipboard.writeText(text);
}
