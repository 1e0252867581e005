const kept = new Map<string, string>();

export const builtInAddress = (file: string): string | undefined => kept.get(file) || file || undefined;

/** Fetches them one after another, so that nothing else has to wait. */
export async function keepBuiltInFiles(files: string[]): Promise<void> {
  for (const file of files) {
    if (!file || kept.has(file)) continue;
    // Noted before it has come, so that a second round does not fetch it too.
    kept.set(file, '');
    try {
      const reply = await fetch(file);
      if (!reply.ok) throw new Error(reply.statusText);
      kept.set(file, URL.createObjectURL(await reply.blob()));
    } catch {
      kept.delete(file);
    }
  }
}
