import { readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import type { ScenarioGateFile, ScenarioLessonFile, ScenarioThemeFile } from '../../src/data/scenarioFile';
import { kinds } from './kinds';
import { readCourse } from './readCourse';

const file = <Content>(name: string) =>
  JSON.parse(readFileSync(`src/data/kr/scenario/life/${name}.json`, 'utf8')) as Content;
const lesson = file<ScenarioLessonFile>('kr-life-lunch-01');
const gate = file<ScenarioGateFile>('gate');
const theme = file<ScenarioThemeFile>('theme');
const [stage] = theme.stages ?? [];

/** A line of the map with these lessons in one stage. */
const line = (name: string, lessons: ScenarioLessonFile[], more: object = {}) => ({
  [`${name}/theme`]: { ...theme, stages: [{ ...stage, lessons: lessons.map(({ id }) => id) }] },
  [`${name}/gate`]: gate,
  ...Object.fromEntries(lessons.map((each) => [`${name}/${each.id}`, each])),
  ...more,
});

function faultsOf(files: Record<string, unknown>): string[] {
  const faults: string[] = [];
  const complain = (...fault: string[]) => faults.push(fault.filter(Boolean).join(' '));
  const { course } = readCourse(kinds.scenario, 'kr', new Map(Object.entries(files)), complain);
  kinds.scenario.check?.(course, complain);
  return faults;
}

test('a course of 366 lessons and 20 checkpoints needs no code of its own', () => {
  const names = Array.from({ length: 20 }, (_, i) => `line${i}`);
  const lessons = Array.from({ length: 366 }, (_, i) => ({ ...lesson, id: `kr-made-${i}` }));
  const lines = names.map((name, i) =>
    line(
      name,
      lessons.filter((_, at) => at % names.length === i),
    ),
  );
  expect(faultsOf(Object.assign({ course: { themes: names } }, ...lines))).toEqual([]);
});

const [question, ...questions] = lesson.questions;
test.each([
  [
    'an answer outside its options',
    { questions: [{ ...question, answer: 3 }, ...questions] },
    /names no option/,
  ],
  ['a word without a row', { words: lesson.words.slice(1) }, /no row explains/],
  [
    'a question about a word of no line',
    { questions: [{ ...question, word: '김밥' }, ...questions] },
    /stands in no line/,
  ],
  ['fewer words than the others', { vocabulary: lesson.vocabulary.slice(1) }, /holds 7, not 8/],
])('%s is refused', (_, changes, fault) => {
  const files = {
    course: { themes: ['life'] },
    ...line('life', [{ ...lesson, ...changes } as ScenarioLessonFile]),
  };
  expect(faultsOf(files)).toContainEqual(expect.stringMatching(fault));
});

test.each([
  ['an id used twice', { 'other/kr-life-lunch-01': lesson }, /is that of life\/kr-life-lunch-01.json too/],
  ['a lesson called “next”', { 'life/next': { ...lesson, id: 'next' } }, /^life\/next/],
  ['an open theme without a checkpoint', { 'life/gate': undefined }, /without a gate/],
])('%s is refused', (_, more, fault) => {
  const files = { course: { themes: ['life'] }, ...line('life', [lesson], more) };
  const present = Object.fromEntries(Object.entries(files).filter(([, content]) => content !== undefined));
  expect(faultsOf(present)).toContainEqual(expect.stringMatching(fault));
});
