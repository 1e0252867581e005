import { JAPANESE_FUNCTION_WORDS } from '../offeredWords';
import { JAPANESE } from '../scripts';

const JAPANESE_POLITE_ENDINGS = [
  'ませんでした',
  'ましょう',
  'ました',
  'ません',
  'でした',
  'です',
  'ます',
  'して',
  'した',
];
const PROGRESSIVE = ['ていました', 'でいました', 'ている', 'でいる'];
const ADJECTIVE = ['くなかった', 'くない', 'かった'];
const VOWEL_STEM_VOICES = ['られました', 'られる', 'られた', 'させました', 'させる', 'させた'];
const CONSONANT_STEM_VOICES = ['れました', 'れる', 'れた', 'せました', 'せる', 'せた'];

/** What a te or ta form ends in, and what the dictionary form may end in instead. */
const TE_FORMS: [endings: string[], dictionary: string[]][] = [
  [['いて', 'いた'], ['く']],
  [['いで', 'いだ'], ['ぐ']],
  [
    ['して', 'した'],
    ['す', 'する'],
  ],
  [
    ['って', 'った'],
    ['う', 'つ', 'る'],
  ],
  [
    ['んで', 'んだ'],
    ['む', 'ぶ', 'ぬ'],
  ],
];

const pairs = (from: string, to: string) => new Map([...from].map((kana, i) => [kana, to[i] ?? '']));
const JAPANESE_I_TO_U = pairs('いきぎしちにびみり', 'うくぐすつぬぶむる');
const JAPANESE_A_TO_U = pairs('わかがさたなばまら', 'うくぐすつぬぶむる');
/** 見 and 来 have their vowel in the kanji. */
const ENDS_VOWEL_STEM = /[いきぎしじちぢにひびぴみりえけげせぜてでねへべぺめれ見来寝出着]$/;
const IN_JAPANESE = new RegExp(`[${JAPANESE}]`);

const PARTICLES = [...JAPANESE_FUNCTION_WORDS].sort((a, b) => b.length - a.length);

/** Adds the dictionary forms of the stem that ます follows to a list, and answers the list. */
function addJapaneseDictionaryForms(stem: string, forms: string[] = []): string[] {
  const last = stem.at(-1) ?? '';
  const verb = JAPANESE_I_TO_U.get(last);
  if (last === 'し') forms.push(`${stem.slice(0, -1)}する`);
  if (verb) forms.push(stem.slice(0, -1) + verb);
  if (ENDS_VOWEL_STEM.test(stem)) forms.push(`${stem}る`);
  return forms;
}

const ofStem = (stem: string): string[] =>
  IN_JAPANESE.test(stem) ? addJapaneseDictionaryForms(stem, [stem]) : [];

/** The dictionary forms of the stem that ない follows. */
function ofNegativeStem(stem: string): string[] {
  const forms = [stem];
  const last = stem.at(-1) ?? '';
  const verb = JAPANESE_A_TO_U.get(last);
  if (stem === '来') forms.push('来る');
  if (last === 'し') forms.push(`${stem.slice(0, -1)}する`);
  if (verb) forms.push(stem.slice(0, -1) + verb);
  return [...forms, `${stem}る`];
}

/** Forms under which a Japanese word of a text may stand in the dictionary. They are probes: not all are real words. */
export function japaneseInflectionCandidates(token: string): string[] {
  /** What each ending that the token has leads to. */
  const after = (endings: string[], restore: (stem: string, ending: string) => string[]) =>
    endings
      .filter((ending) => token.length > ending.length && token.endsWith(ending))
      .flatMap((ending) => restore(token.slice(0, -ending.length), ending));

  const forms = [
    ...after(JAPANESE_POLITE_ENDINGS, ofStem),
    ...after(PROGRESSIVE, (stem, ending) => japaneseInflectionCandidates(stem + ending[0])),
    ...after(['なかった', 'ないで', 'なくて', 'ない'], ofNegativeStem),
    ...after(ADJECTIVE, (stem) => [`${stem}い`]),
    ...after(['たかった', 'たい', 'ながら'], ofStem),
    ...after(VOWEL_STEM_VOICES, ofStem),
    ...after(CONSONANT_STEM_VOICES, ofNegativeStem),
    ...TE_FORMS.flatMap(([endings, dictionary]) =>
      after(endings, (stem) => dictionary.map((ending) => stem + ending)),
    ),
    ...after(['て', 'た'], (stem) => addJapaneseDictionaryForms(stem)),
    ...after(PARTICLES, (stem) => [stem]),
  ];
  return [...new Set(forms)].filter(Boolean);
}
