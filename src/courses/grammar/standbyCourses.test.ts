import { expect, test } from 'vitest';
import { KR_GENERATED_POINTS } from '../../data/outlines/standbyGrammar';
import type { StarterGrammarCourse } from './courseRecords';
import {
  balanceGrammarQuizOptions,
  EN_COURSE,
  GRAMMAR_COURSES,
  getGrammarCourse,
  JA_COURSE,
  KR_COURSE,
} from './standbyCourses';

const pointWith = (options: string[], answerIndex: number) => {
  const texts = { name: '', nameCn: '', category: '', summary: '', pattern: '' };
  return { id: 'x', unitId: 'u', ...texts, quiz: { question: '', hint: '', options, answerIndex } };
};

test.each([
  [0, 'ABC', 1, 'ABC', 1],
  [1, 'ABC', 1, 'BCA', 0],
  [2, 'ABC', 2, 'CAB', 0],
  [3, 'ABC', 0, 'ABC', 0],
  [4, 'ABC', 0, 'BCA', 2],
  [1, 'AB', 0, 'BA', 1],
  [2, 'AB', 0, 'AB', 0],
  [5, 'A', 0, 'A', 0],
])(
  'the options of point %i: %s, right is %i, become %s, right is %i',
  (place, options, answer, shown, right) => {
    const written = Array.from({ length: place + 1 }, () => pointWith([...options], answer));
    const balanced = balanceGrammarQuizOptions(written)[place];
    expect(balanced?.quiz).toMatchObject({ options: [...shown], answerIndex: right });
    expect(balanced === written[place]).toBe(shown === options);
    expect(written[place]?.quiz.options).toEqual([...options]);
  },
);

const sizes = ({ units, points, tips, mistakes }: StarterGrammarCourse) => ({
  points: units.map(({ id }) => points.filter(({ unitId }) => unitId === id).length),
  advice: [tips.length, mistakes.length],
});

test('each course holds its nine units, in order and whole', () => {
  expect(sizes(EN_COURSE)).toEqual({ points: [4, 7, 2, 6, 3, 6, 5, 6, 4], advice: [6, 6] });
  expect(sizes(JA_COURSE)).toEqual({ points: [6, 10, 4, 12, 3, 2, 1, 1, 1], advice: [6, 5] });
  expect(sizes(KR_COURSE)).toMatchObject({ points: [7, 14, 6, 7, ...Array(5).fill(expect.any(Number))] });
  expect(sizes(KR_COURSE).advice).toEqual([14, 15]);
  for (const { lang, points } of Object.values(GRAMMAR_COURSES)) {
    for (const { id, examples = [], quiz } of points) {
      const readings = examples.map(({ reading = '' }) => reading);
      const form = lang === 'en' ? /^\/.+\/$/ : /^[a-z0-9 ',.-]+$/;
      expect([id, readings.length, readings.filter((reading) => !form.test(reading))]).toEqual([id, 2, []]);
      expect(new Set(quiz?.options).size, id).toBe(3);
    }
  }
});

test('the right answer stays the right one', () => {
  const right = KR_GENERATED_POINTS.map(({ quiz }) => quiz?.options[quiz.answerIndex]);
  const shown = KR_COURSE.points.map(({ quiz }) => quiz?.options[quiz.answerIndex]);
  expect(shown).toEqual(right.map((option) => (typeof option === 'object' ? option.zh : option)));
});

test('a course is found by every name of its language, and told in the interface language', () => {
  expect(['EN', 'Jp', 'ko'].map((name) => getGrammarCourse(name))).toEqual([EN_COURSE, JA_COURSE, KR_COURSE]);
  expect(['fr', 'constructor', 'ko-KR'].map((name) => getGrammarCourse(name))).toEqual([null, null, null]);
  expect(EN_COURSE.units[7]).toMatchObject({ badge: '8', nameCn: '提问和语气', levelLabel: '高级' });
  const english = getGrammarCourse('en', 'en');
  expect(english?.units[7]).toMatchObject({ badge: '8', nameCn: 'Questions and modals' });
  expect(getGrammarCourse('en', 'en')).toBe(english);
});
