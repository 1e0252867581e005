import type { LetterCard, LetterCardsFile } from '../../../data/lettersFile';
import type { Bilingual } from '../../../data/schema';
import { composerTables } from './composerTables';
import { enrichHangulLetter } from './hangulCards';
import type { LetterContentSource, LetterSource, ReferenceTableSource } from './letterRecords';
import { soundsOf } from './soundsOf';

const ASPIRATED = 'ㅊㅋㅌㅍ';

/** What kind of letter it is, where that says how it sounds. */
const KINDS: [letters: string, name: Bilingual][] = [
  ['ㅏㅑㅓㅕㅗㅛㅜㅠㅡㅣ', { zh: '단모음 · 单元音', en: '단모음 · Single vowel' }],
  ['ㄱㄷㅂㅈ', { zh: '평음 · 平音', en: '평음 · Plain' }],
  [ASPIRATED, { zh: '격음 · 激音', en: '격음 · Aspirated' }],
  ['ㄲㄸㅃㅆㅉ', { zh: '경음 · 紧音', en: '경음 · Tense' }],
  ['악안앋알암압앙', { zh: '받침 · 收音', en: '받침 · Final' }],
];

function letterOf({ tags: _, strokes, ...card }: LetterCard): LetterSource {
  const kind = KINDS.find(([letters]) => letters.includes(card.main))?.[1];
  const count = Number.parseInt(strokes ?? '', 10);
  return {
    ...card,
    ...(kind && { tags: [kind] }),
    ...(count > 0 && { strokes: { zh: `${count} 画`, en: count === 1 ? '1 stroke' : `${count} strokes` } }),
  };
}

const COLUMNS = 5;

function table(key: string, label: Bilingual, labelNative: string, letters: LetterSource[]) {
  const count = Math.ceil(letters.length / COLUMNS) * COLUMNS;
  const cells = Array.from({ length: count }, (_, i) => letters[i] ?? null);
  const rows = Array.from({ length: count / COLUMNS }, (_, i) => cells.slice(i * COLUMNS, (i + 1) * COLUMNS));
  return { key, label, labelNative, rows } satisfies ReferenceTableSource;
}

export function koreanLetters(
  cards: LetterCardsFile,
): Omit<LetterContentSource, 'rules' | 'vocabPacks' | 'grammar'> {
  const enriched = (group: LetterCard[]) => group.map((card) => enrichHangulLetter(letterOf(card)));
  const vowel = enriched(cards.vowel);
  const consonant = enriched(cards.consonant);
  const compound = enriched(cards.compound);
  const double = enriched(cards.double);
  const isAspirated = ({ main }: LetterSource) => ASPIRATED.includes(main);
  const lesson = (id: string, title: Bilingual, letters: LetterSource[]) => ({
    id,
    title,
    romaji: soundsOf(letters),
    letters,
  });
  return {
    lang: 'kr',
    brand: { zh: '韩语入门', en: 'Korean for beginners' },
    eyebrow: { zh: '韩语入门 · STARTER', en: 'KOREAN · STARTER' },
    heroTitle: { zh: '从零开始学韩语', en: 'Learn Korean from zero' },
    heroSub: {
      zh: '谚文 → 拼读 → 词汇 → 语法，四阶段稳稳打好基础。',
      en: 'Hangul → sounds → words → grammar: four stages for a firm start.',
    },
    letterStageTitle: { zh: '谚文字母', en: 'Hangul letters' },
    letterStageSub: {
      zh: '认识谚文，掌握元音辅音读写',
      en: 'Read and write the vowels and consonants of Hangul',
    },
    letterListEyebrow: { zh: 'STAGE 0 · 谚文', en: 'STAGE 0 · Hangul' },
    letterListTitle: { zh: '按类学字母', en: 'Letters, kind by kind' },
    ctaTitle: { zh: '谚文字母课', en: 'Hangul lessons' },
    subLabel: { zh: '字母名', en: 'Called' },
    recognizeLang: 'ko',
    ttsLang: 'kr',
    composer: composerTables,
    lessons: [
      lesson('kr-vowel', { zh: '基本元音', en: 'Basic vowels' }, vowel),
      lesson('kr-consonant', { zh: '基本辅音', en: 'Basic consonants' }, consonant),
      lesson('kr-compound', { zh: '复合元音', en: 'Compound vowels' }, compound),
      lesson('kr-double', { zh: '双辅音', en: 'Double consonants' }, double),
      lesson('kr-final', { zh: '收音 받침', en: 'Finals 받침' }, cards.final.map(letterOf)),
    ],
    allLetters: [...vowel, ...consonant, ...compound, ...double],
    referenceTables: [
      table('vowel', { zh: '基本元音', en: 'Basic vowels' }, '기본 모음', vowel),
      table('compound', { zh: '复合元音', en: 'Compound vowels' }, '복합 모음', compound),
      table(
        'consonant',
        { zh: '基本辅音 · 平音', en: 'Plain consonants' },
        '평음',
        consonant.filter((letter) => !isAspirated(letter)),
      ),
      table('aspirated', { zh: '激音', en: 'Aspirated' }, '격음', consonant.filter(isAspirated)),
      table('double', { zh: '紧音 · 双辅音', en: 'Tense, written double' }, '경음', double),
    ],
    referenceTabs: [
      { key: 'vowels', label: { zh: '元音', en: 'Vowels' }, tableKeys: ['vowel', 'compound'] },
      {
        key: 'consonants',
        label: { zh: '辅音', en: 'Consonants' },
        tableKeys: ['consonant', 'aspirated', 'double'],
      },
    ],
  };
}
