import type { Bilingual } from '../data/wordFile';

/** Every text of an authors' file that stands there in Chinese and English, with its place. */
export function* bilingualTexts(
  value: unknown,
  at = '',
): Generator<[place: string, text: Partial<Bilingual>]> {
  if (typeof value !== 'object' || value === null) return;
  if ('zh' in value && typeof value.zh === 'string') yield [at, value as Partial<Bilingual>];
  for (const [name, member] of Object.entries(value)) {
    const place = Array.isArray(value) ? `${at}[${name}]` : at ? `${at}.${name}` : name;
    yield* bilingualTexts(member, place);
  }
}
