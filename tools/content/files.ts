import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

export const DATA = 'src/data';

/** The content files of a folder and the folders in it, if these are wanted, by their place without ".json". */
export function readFolder(
  folder: string,
  unreadable: (place: string, why: string) => void,
  recursive = true,
) {
  const files = new Map<string, unknown>();
  if (!existsSync(folder)) return files;
  for (const name of readdirSync(folder, { recursive, encoding: 'utf8' }).sort()) {
    if (!name.endsWith('.json')) continue;
    const place = name.slice(0, -'.json'.length).replaceAll('\\', '/');
    try {
      files.set(place, JSON.parse(readFileSync(join(folder, name), 'utf8')));
    } catch (error) {
      unreadable(place, `cannot be read: ${(error as Error).message}`);
    }
  }
  return files;
}
