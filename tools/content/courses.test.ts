import { readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import type { GrammarPointFile } from '../../src/data/grammarFile';
import type { SpecialtyCourseFile, SpecialtyLessonFile } from '../../src/data/specialtyFile';
import type { StarterLessonFile } from '../../src/data/starterFile';
import type { AnyKind, Complain } from './kind';
import { kinds } from './kinds';
import { readCourse } from './readCourse';

const read = <File>(place: string) =>
  JSON.parse(readFileSync(new URL(`../../src/data/${place}.json`, import.meta.url), 'utf8')) as File;

function faultsOf(kind: AnyKind, language: 'kr' | 'th', folder: Record<string, unknown>) {
  const faults: string[] = [];
  const complain: Complain = (...fault) => faults.push(fault.filter(Boolean).join(' '));
  const { course } = readCourse(kind, language, new Map(Object.entries(folder)), complain);
  kind.check?.(course, complain);
  return faults;
}

test('a point outside Korean needs its reading, its highlight and a unit', () => {
  const point = read<GrammarPointFile>('th/grammar/negation-mai');
  const [{ reading, ...first }, second, third] = point.examples as [
    GrammarPointFile['examples'][number],
    ...GrammarPointFile['examples'],
  ];
  const both = { zh: '否定', en: 'Negation' };
  const unit = { id: 'a', name: 'ไม่', title: both, about: both, category: both };
  const library = [{ id: 'b', name: both, about: both, topics: [{ id: 'c', name: both, about: both }] }];
  const faults = faultsOf(kinds.grammar, 'th', {
    course: {
      units: [{ ...unit, points: ['negation-mai'] }],
      library: library.map((level) => ({
        ...level,
        topics: level.topics.map((topic) => ({ ...topic, points: ['negation-mai', 'question-mai'] })),
      })),
    },
    'negation-mai': { ...point, examples: [first, { ...second, highlight: 'ครับ' }, third] },
    'question-mai': read('th/grammar/question-mai'),
  });
  expect(faults).toEqual([
    'course library question-mai stands in no unit',
    'negation-mai examples[0].reading is missing',
    'negation-mai examples[1].highlight stands not in it',
  ]);
});

test('a Korean form needs a note where its card cannot show the pieces', () => {
  const point = read<GrammarPointFile>('kr/grammar/haeyo');
  const words = point.words.map(({ note: _, ...row }) => row);
  const course = read('kr/grammar/course');
  const faults = faultsOf(kinds.grammar, 'kr', { course, haeyo: { ...point, words } });
  expect(faults.filter((fault) => fault.includes('a note'))).toEqual([
    'haeyo words 주말에는 needs a note: no card can show by itself how it is made of 주말',
  ]);
});

test('a Korean lesson on sounds stands in the unit of its number and keeps its answers hidden', () => {
  const [unit] = read<SpecialtyCourseFile>('kr/specialty/soundChange/course').units;
  const telling = read<SpecialtyLessonFile>('kr/specialty/soundChange/sc-04');
  const faults = faultsOf(kinds.specialty, 'kr', {
    'soundChange/course': { units: [{ ...unit, lessons: ['sc-01', 'sc-04'] }] },
    'soundChange/sc-01': read('kr/specialty/soundChange/sc-01'),
    'soundChange/sc-04': { ...telling, rule: { zh: '국물 读 [궁물]', en: '국물 is [궁물]' } },
  });
  expect(faults).toEqual([
    'soundChange/course sc-04 does not belong to sound-foundation',
    'sc-04 examples[0].reading stands in the rule',
  ]);
});

const unitTexts = { title: { zh: '你好', en: 'Hello' }, subtitle: { zh: '问好', en: 'Say hello' } };
const inHaeyo = (skin: NonNullable<StarterLessonFile['skins']>[string]) => ({
  ...skin,
  dialogue: skin.dialogue.map((line) => ({ ...line, speechLevel: 'haeyo' })),
});

test('the goals of a lesson need its words, an exercise for each scene and a row for each word', () => {
  const heard = [
    { options: ['저는 학생이에요.', '네.', '학생이에요?'], answer: 0 },
    { options: ['네.', '학생이에요?', '네.'], answer: 3 },
  ];
  const lesson = read<StarterLessonFile>('kr/starter/kr_s1_l01');
  const faults = faultsOf(kinds.starter, 'kr', {
    course: { units: [{ ...unitTexts, unit: 13, stage: 1, mark: '안', lessons: ['kr_s1_l01'] }] },
    kr_s1_l01: lesson,
    'kr_s1_l01/goals': {
      newCommon: ['학생', '집'],
      skins: { travel: lesson.skins?.core && inHaeyo(lesson.skins.core) },
      exercises: { core: { heard, repeat: '집이에요.' } },
      words: [],
    },
  });
  expect(faults).toEqual([
    'kr_s1_l01/goals newCommon 집 is not taught in the lesson',
    'kr_s1_l01/goals exercises.core.answer names no option',
    'kr_s1_l01/goals exercises.core.options hold one twice',
    'kr_s1_l01/goals exercises.travel is missing',
    'kr_s1_l01/goals words no row explains 집이에요 in “집이에요.”',
  ]);
});
