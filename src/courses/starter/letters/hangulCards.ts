import type { LetterCard } from '../../../data/lettersFile';
import type { Bilingual } from '../../../data/schema';
import { HANGUL_INITIALS, HANGUL_MEDIALS, vowelShape } from '../../../lang/korean/hangulLetters';
import { INITIAL_SOUNDS, VOWEL_SOUNDS } from '../../../lang/korean/hangulSounds';
import { writeSyllable } from '../../../lang/korean/hangulSyllables';
import type { LetterSource } from './letterRecords';

const MOST_EXAMPLES = 6;

/** The syllable of a consonant and a vowel; other letters are only put side by side. */
export function composeHangulCV(consonant: string, letter: string): string {
  const initial = HANGUL_INITIALS.indexOf(consonant);
  const vowel = HANGUL_MEDIALS.indexOf(letter);
  return initial < 0 || vowel < 0 ? consonant + letter : writeSyllable({ initial, vowel, final: 0 });
}

function composedExamples(main: string): LetterCard['examples'] {
  const pairs = HANGUL_MEDIALS.includes(main)
    ? ['ㅇ', 'ㄱ'].map((consonant) => [consonant, main] as const)
    : HANGUL_INITIALS.includes(main)
      ? ['ㅏ', 'ㅗ', 'ㅜ', 'ㅣ'].map((vowel) => [main, vowel] as const)
      : [];
  return pairs.map(([consonant, vowel]) => {
    const sum = `${consonant} + ${vowel}`;
    return {
      hangul: composeHangulCV(consonant, vowel),
      romaja:
        (INITIAL_SOUNDS[HANGUL_INITIALS.indexOf(consonant)] ?? '') +
        (VOWEL_SOUNDS[HANGUL_MEDIALS.indexOf(vowel)] ?? ''),
      meaning: { zh: sum, en: sum },
    };
  });
}

const SYLLABLE: Bilingual = { zh: '音节', en: 'Syllable' };
const SPELLING: Bilingual = { zh: '拼读', en: 'Reading' };

const LEAD_NOTES: [letters: string, label: Bilingual, text: Bilingual][] = [
  [
    'ㅇ',
    { zh: '占位', en: 'Placeholder' },
    {
      zh: 'ㅇ 在音节开头不发音，只替元音占位；作收音时读 ng，比如 방。',
      en: 'At the start of a syllable ㅇ is silent and only holds the place. As a final it is ng, as in 방.',
    },
  ],
  [
    'ㄱㄷㅂㅈ',
    SPELLING,
    {
      zh: '先配上 ㅏ 读成 가、다、바、자，不要读字母名；夹在两个元音之间时会变浊。',
      en: 'Read it with ㅏ first: 가, 다, 바, 자, not by its name. Between two vowels it becomes voiced.',
    },
  ],
  [
    'ㅅ',
    SPELLING,
    {
      zh: '사、소 接近 s，시、샤 接近 sh；作收音时多半闭住不放，比如 옷。',
      en: '사 and 소 are close to s, 시 and 샤 to sh. As a final it mostly stops short, as in 옷.',
    },
  ],
  [
    'ㄹ',
    SPELLING,
    {
      zh: '在音节开头和元音之间是轻弹的 r，作收音时是 l；后面接元音就连过去读。',
      en: 'A light, flapped r at the start and between vowels, an l as a final. A vowel that follows takes it over.',
    },
  ],
  [
    'ㄲㄸㅃㅆㅉ',
    SPELLING,
    {
      zh: '口型和平音一样，先憋住一下再用力放开，不送气。对比 가、카、까。',
      en: 'Set your mouth as for the plain consonant, hold briefly, then release hard without any breath. Compare 가, 카 and 까.',
    },
  ],
];

const VERTICAL: Bilingual = {
  zh: '竖着的元音写在辅音右边。辅音不能单独成音节，至少要配一个元音：ㄱ + ㅏ = 가。',
  en: 'An upright vowel stands to the right of the consonant. No consonant is a syllable by itself: ㄱ + ㅏ = 가.',
};
const HORIZONTAL: Bilingual = {
  zh: '横着的元音写在辅音下面。元音单独写时，前面要加不发音的 ㅇ：오、우。',
  en: 'A flat vowel stands under the consonant. Written alone, a vowel takes a silent ㅇ in front: 오, 우.',
};
const GENERAL: Bilingual = {
  zh: '辅音要和元音一起读。点开字母，先听它和 ㅏ 组成的音节，再听例词。',
  en: 'A consonant is only read together with a vowel. Hear the open syllable first, then the words.',
};

function leadNote(main: string): { label: Bilingual; text: Bilingual } {
  if (HANGUL_MEDIALS.includes(main)) {
    return { label: SYLLABLE, text: vowelShape(main) === 'vertical' ? VERTICAL : HORIZONTAL };
  }
  const [, label = SPELLING, text = GENERAL] = LEAD_NOTES.find(([letters]) => letters.includes(main)) ?? [];
  return { label, text };
}

/** The letter with the syllables that it builds before its example words, and a first note on how it is used. */
export function enrichHangulLetter<Card extends Pick<LetterSource, 'main' | 'lecture' | 'examples'>>(
  card: Card,
): Card & Required<Pick<LetterSource, 'lecture' | 'examples'>> {
  const own = card.examples ?? [];
  const composed = composedExamples(card.main).filter(
    ({ hangul }) => !own.some((example) => example.hangul === hangul),
  );
  return {
    ...card,
    lecture: [leadNote(card.main), ...(card.lecture ?? [])],
    examples: [...composed, ...own].slice(0, MOST_EXAMPLES),
  };
}
