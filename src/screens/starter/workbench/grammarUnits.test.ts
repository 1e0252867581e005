import { expect, it } from 'vitest';
import type { StarterGrammarCourse } from '../../../courses/grammar/courseRecords';
import { unitsWithProgress, unitToShow } from './grammarUnits';

const unit = (id: string) => ({ id, badge: '', name: id, nameCn: id, desc: '', category: '' });
const point = (id: string) => ({
  id,
  unitId: id.slice(0, 1),
  name: id,
  nameCn: id,
  category: '',
  summary: '',
  pattern: '',
});
const course: StarterGrammarCourse = {
  lang: 'th',
  ttsLang: 'th-TH',
  units: ['a', 'b', 'c'].map(unit),
  points: ['a1', 'a2', 'c1'].map(point),
  tips: [],
  mistakes: [],
};
const shown = (done: string[], wanted?: string) =>
  unitToShow(unitsWithProgress(course, new Set(done)), wanted);

it.each([
  [[], undefined, 'a', 'a1'],
  [['a1'], undefined, 'a', 'a2'],
  [['a1', 'a2', 'x9'], undefined, 'c', 'c1'],
  [['a1', 'a2', 'c1'], undefined, 'a', undefined],
  [[], 'c', 'c', 'c1'],
  [['a1'], 'zz', 'a', 'a2'],
])('with %j done and %s asked for it shows unit %s at %s', (done, wanted, id, next) => {
  expect(shown(done, wanted)).toMatchObject({ id, next });
});
