import { existsSync, readFileSync } from 'node:fs';
import type { LanguageCode } from '../../src/core/language';

/** A content file of a language by its place, without ".json". */
export function readData<File>(language: LanguageCode, place: string): File | undefined {
  const address = new URL(`../../src/data/${language}/${place}.json`, import.meta.url);
  return existsSync(address) ? (JSON.parse(readFileSync(address, 'utf8')) as File) : undefined;
}
