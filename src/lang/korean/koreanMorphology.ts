import { FINAL } from './hangulSyllables';
import {
  addHangulFinal,
  endsAfterStem,
  hasHangulFinal,
  removeHangulFinal,
  restoreKoreanBieupIrregular,
  restoreKoreanEuIrregular,
  restoreKoreanLexicalStems,
  withoutEnding,
} from './koreanStems';

// Each list is tried in its order, and the order decides which form is found first.

// Two other lists of particles: `koreanMorphemes.ts` names the pieces of a word for the learner, and `forms/koreanForms.ts`
// knows which particle a word can take. This one leads from any form to its word.
const KOREAN_PARTICLES =
  `으로부터 에게서 한테서 이라도 이랑 에게 한테 께서 부터 까지 처럼 보다 에서 으로 하고 밖에 마다 조차
  마저 라도 이나 랑 들 은 는 이 가 을 를 와 과 의 에 도 만 로 나`.split(/\s+/);

/** Whole endings and the dictionary form that they stand for. */
const KOREAN_FIXED_FORMS: [dictionaryForm: string, endings: string[]][] = [
  ['하다', ['했습니다', '했어요', '합니다', '하세요', '해요', '했다']],
  ['되다', ['됐습니다', '됐어요', '됩니다', '돼요', '되어', '됐다']],
  ['이다', ['입니다', '이에요', '예요']],
  ['싶다', ['싶습니다', '싶어요']],
  ['만나다', ['만나요']],
];

const SENTENCE_ENDINGS =
  `다고요 다구요 거든요 잖아요 는데요 은데요 지요 네요 군요 구나 죠 예요 이에요 세요 는데 은데
  으니까 니까 아서 어서 해서 고서 거나 든지 으며`.split(/\s+/);
const HONORIFIC_AND_PAST = '셨습니다 시었습니다 셨다 시었다 었습니다 았습니다 였다 었다 았다'.split(' ');
const PAST = ['었습니다', '았습니다', '었어요', '았어요'];
const POLITE = ['었어요', '았어요', '였어요', '여요', '어요', '아요'];
const CONNECTIVE = '지만 면서 려고 러고 도록 거나 든지 고 면 서 며 자 게 기 니 야 지 어 아'.split(' ');
const MODIFIERS = new Map(
  Object.entries({
    큰: '크',
    긴: '길',
    먼: '멀',
    쓴: '쓰',
    본: '보',
    한: '하',
    된: '되',
    간: '가',
    준: '주',
  }),
);

/** In these stems 시 belongs to the word and is no sign of respect. */
const STEMS_IN_SI = new Set('마시 들이마시 계시 모시 드시 주무시 잡수시 자시 적시 쑤시'.split(' '));

const DERIVED_VERBS = ['시키다', '되다', '하다', '이다'];
const TAKES_DA = /[하되키이러라리우오애에]$/;

const withoutDerivation = (form: string, endings: string[]): string[] =>
  endings.filter((ending) => endsAfterStem(form, ending)).map((ending) => withoutEnding(form, ending));

/** Adds a stem and every dictionary form that it may belong to to a list, and answers the list. */
function appendKoreanDictionaryForms(stem: string | null, forms: string[] = []): string[] {
  for (const form of stem ? [stem, ...restoreKoreanLexicalStems(stem)] : []) {
    const verb = TAKES_DA.test(form) ? `${form}다` : form;
    forms.push(form, verb, ...withoutDerivation(verb, DERIVED_VERBS));
  }
  return forms;
}

/** The forms that are left when particles are taken off one by one, in every order that fits. */
function withoutParticles(token: string): string[] {
  const forms = new Set([token]);
  for (let grown = 0; grown < forms.size; ) {
    grown = forms.size;
    for (const form of [...forms]) {
      for (const particle of KOREAN_PARTICLES) {
        if (endsAfterStem(form, particle)) forms.add(withoutEnding(form, particle));
      }
    }
  }
  return [...forms].slice(1);
}

const withIrregular = (stem: string | null): string[] =>
  stem === null
    ? []
    : [stem, restoreKoreanEuIrregular(stem), restoreKoreanBieupIrregular(stem)].flatMap((restored) =>
        appendKoreanDictionaryForms(restored),
      );

const afterEach = (form: string, endings: string[], restore: (stem: string) => string[]): string[] =>
  endings
    .filter((ending) => endsAfterStem(form, ending))
    .flatMap((ending) => restore(withoutEnding(form, ending)));

const fixedForms = (form: string): string[] =>
  KOREAN_FIXED_FORMS.flatMap(([dictionaryForm, endings]) =>
    endings
      .filter((ending) => form.endsWith(ending))
      .map((ending) => withoutEnding(form, ending) + dictionaryForm),
  );

/** 갑니다 is 가, and so is 가십니다; but 마십니다 is 마시다. */
function formalForms(form: string): string[] {
  const stem = endsAfterStem(form, '니다')
    ? removeHangulFinal(withoutEnding(form, '니다'), FINAL.bieup)
    : null;
  if (stem === null) return [];
  if (STEMS_IN_SI.has(stem)) return [...appendKoreanDictionaryForms(stem), `${stem}다`];
  return appendKoreanDictionaryForms(endsAfterStem(stem, '시') ? withoutEnding(stem, '시') : stem);
}

function politeForms(stem: string): string[] {
  return [
    ...appendKoreanDictionaryForms(stem),
    ...(stem.endsWith('다') ? [] : [`${stem}다`]),
    ...appendKoreanDictionaryForms(restoreKoreanEuIrregular(stem)),
    ...appendKoreanDictionaryForms(restoreKoreanBieupIrregular(stem)),
  ];
}

function modifierForms(form: string): string[] {
  const open = removeHangulFinal(form, FINAL.nieun);
  return [
    ...withIrregular(open),
    ...appendKoreanDictionaryForms(open && addHangulFinal(open, FINAL.rieul)),
    ...appendKoreanDictionaryForms(MODIFIERS.get(form) ?? null),
  ];
}

const unconjugated = (form: string): string[] => [
  ...afterEach(form, SENTENCE_ENDINGS, appendKoreanDictionaryForms),
  ...fixedForms(form),
  ...afterEach(form, HONORIFIC_AND_PAST, appendKoreanDictionaryForms),
  ...afterEach(form, PAST, (stem) => [`${stem}다`]),
  ...afterEach(form, ['습니다'], (stem) => [
    ...appendKoreanDictionaryForms(removeHangulFinal(stem, FINAL.ssangSiot)),
    ...appendKoreanDictionaryForms(stem),
  ]),
  ...formalForms(form),
  ...afterEach(form, POLITE, withIrregular),
  ...afterEach(form, ['요'], politeForms),
  ...afterEach(form, ['은', '는'], (stem) => [
    ...appendKoreanDictionaryForms(stem),
    ...appendKoreanDictionaryForms(restoreKoreanBieupIrregular(stem)),
  ]),
  ...modifierForms(form),
  ...appendKoreanDictionaryForms(removeHangulFinal(form, FINAL.rieul)),
  ...afterEach(form, CONNECTIVE, appendKoreanDictionaryForms),
  ...(form.endsWith('해') || hasHangulFinal(form, FINAL.ssangSiot) ? appendKoreanDictionaryForms(form) : []),
];

/** Forms under which a Korean word of a text may stand in the dictionary. They are probes: not all are real words. */
export function koreanMorphologyCandidates(token: string): string[] {
  const bare = withoutParticles(token);
  const forms = [...bare, ...[token, ...bare].flatMap(unconjugated)];
  const nouns = forms.flatMap((form) => withoutDerivation(form, ['시키다', '하다', '되다', '이다']));
  return [...new Set([...forms, ...nouns])].filter(Boolean);
}
