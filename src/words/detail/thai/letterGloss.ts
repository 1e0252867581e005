import type { UiLocale } from '../../../core/language';
import type { ThaiConsonant } from '../../../lang/thai/thaiConsonants';

/** What the words mean by which the letters are named. */
const ENGLISH: ReadonlyMap<string, string> = new Map(
  `ก chicken, ข egg, ฃ bottle, ค buffalo, ฅ person, ฆ bell, ง snake, จ plate, ฉ cymbals, ช elephant, ซ chain,
ฌ tree, ญ woman, ฎ headdress, ฏ goad, ฐ pedestal, ฑ Montho, a name, ฒ old man, ณ novice monk, ด child, ต turtle,
ถ bag, ท soldier, ธ flag, น mouse, บ leaf, ป fish, ผ bee, ฝ lid, พ tray, ฟ tooth, ภ sailing ship, ม horse, ย giant,
ร boat, ล monkey, ว ring, ศ pavilion, ษ hermit, ส tiger, ห chest, ฬ kite, อ basin, ฮ owl`
    .split(/,\s(?=[\u0e00-\u0e7f])/)
    .map((line) => [line.slice(0, 1), line.slice(2)]),
);

export const letterGloss = ({ char, gloss }: ThaiConsonant, locale: UiLocale): string =>
  locale === 'en' ? ` (${ENGLISH.get(char)})` : `（${gloss}）`;
