import type { UiLocale } from '../../../core/language';
import type { CourseLesson } from '../../../courses/starter/courseRecords';
import type { StarterContent } from '../../../courses/starter/letters/letterRecords';
import type { Bilingual } from '../../../data/schema';
import { bilingualText } from '../../../i18n/bilingualText';
import type { Translate } from '../../../i18n/uiLocale';
import type { StageZeroItem } from './stageZeroItems';

// What a lesson of letters teaches as long as nobody has written its items. Each has its letters, rules or words by its
// place in the course.

const LETTERS: Record<number, string | undefined> = {
  1: 'ㅏㅑㅓㅕㅗㅛㅜㅠㅡㅣ',
  2: 'ㄱㄴㄷㄹㅁㅂㅅㅇㅈㅎ',
  3: 'ㅊㅋㅌㅍㄲㄸㅃㅆㅉ',
  4: 'ㅐㅔㅒㅖㅘㅙㅚㅝㅞㅟㅢ',
};

const RULES: Record<number, readonly string[] | undefined> = {
  5: ['batchim'],
  6: ['batchim-double'],
  7: ['liaison'],
  8: ['tensification', 'nasalization', 'aspiration'],
};

const WORDS_AT = 9;
const WORDS: readonly [word: string, reading: string, meaning: Bilingual][] = [
  ['아이', 'ai', { zh: '孩子', en: 'child' }],
  ['우유', 'uyu', { zh: '牛奶', en: 'milk' }],
  ['나무', 'namu', { zh: '树', en: 'tree' }],
  ['바다', 'bada', { zh: '海', en: 'sea' }],
  ['다리', 'dari', { zh: '腿；桥', en: 'leg; bridge' }],
  ['모자', 'moja', { zh: '帽子', en: 'hat' }],
  ['가수', 'gasu', { zh: '歌手', en: 'singer' }],
  ['지도', 'jido', { zh: '地图', en: 'map' }],
  ['커피', 'keopi', { zh: '咖啡', en: 'coffee' }],
  ['포도', 'podo', { zh: '葡萄', en: 'grapes' }],
  ['토끼', 'tokki', { zh: '兔子', en: 'rabbit' }],
  ['뼈', 'ppyeo', { zh: '骨头', en: 'bone' }],
];

type Lesson = Pick<CourseLesson, 'id' | 'index' | 'title' | 'subtitle'>;

const ofLetters = ({ id, title, subtitle }: Lesson, letters: string, t: Translate): StageZeroItem[] =>
  Array.from(letters, (letter, i) => ({
    id: `${id}-symbol-${i}`,
    front: letter,
    speakText: letter,
    meaning: t('sz.itemOfLesson', { title, n: i + 1 }),
    detail: subtitle,
    cue: t('sz.letterOfLesson', { n: i + 1 }),
  }));

const ofRules = ({ rules }: StarterContent, ids: readonly string[]): StageZeroItem[] =>
  rules
    .filter(({ id }) => ids.includes(id))
    .flatMap(({ id, title, formula, summary, when, tip, examples }) => [
      {
        id: `rule-${id}`,
        front: title,
        reading: formula,
        meaning: summary ?? when,
        cue: summary ?? when,
        detail: tip,
        speakText: examples[0]?.text ?? title,
      },
      ...examples.map(({ text, roman, meaning }, i) => ({
        id: `rule-${id}-example-${i}`,
        front: text,
        reading: roman,
        meaning,
        cue: meaning,
        detail: tip,
        speakText: text,
      })),
    ]);

const ofWords = (locale: UiLocale): StageZeroItem[] =>
  WORDS.map(([word, reading, pair]) => {
    const meaning = bilingualText(pair, locale);
    return { id: `letter-example-${word}`, front: word, speakText: word, reading, meaning, cue: meaning };
  });

/** The items of a lesson without its own; none where the language teaches no letters by themselves. */
export function standInItems(
  lesson: Lesson,
  content: StarterContent | null,
  t: Translate,
  locale: UiLocale,
): StageZeroItem[] {
  if (!content) return [];
  const letters = LETTERS[lesson.index];
  if (letters) return ofLetters(lesson, letters, t);
  return lesson.index === WORDS_AT ? ofWords(locale) : ofRules(content, RULES[lesson.index] ?? []);
}
