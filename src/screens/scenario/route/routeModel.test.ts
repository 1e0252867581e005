import { expect, test } from 'vitest';
import { detectPromotion } from './promotion';
import { buildRouteModel, type ScenarioRouteStation } from './routeModel';
import { routePalette } from './routePalette';
import { routeRows } from './routeRows';

/** A station of two stages; "x" is a lesson that is done. */
function station(id: string, stages: string, passed?: boolean): ScenarioRouteStation {
  return {
    id,
    title: id,
    subtitle: '',
    stages: stages.split(' ').map((lessons, s) => ({
      id: `s${s}`,
      title: `${id} ${s}`,
      lessons: [...lessons].map((mark, i) => ({ id: `${s}-${i}`, title: '', meta: '', done: mark === 'x' })),
    })),
    gate: passed === undefined ? undefined : { title: `gate ${id}`, goal: '', passed },
  };
}

const planned = { ...station('p', '-'), planned: true };

test.each([
  [
    'the first open lesson',
    [station('a', 'xx x-', false)],
    { stationId: 'a', kind: 'lesson', lessonId: '1-1' },
  ],
  [
    'the gate of a finished line',
    [station('a', 'x', false), station('b', '-')],
    { stationId: 'a', kind: 'gate' },
  ],
  [
    'what a passed line left open',
    [station('a', 'x-', true)],
    { stationId: 'a', kind: 'lesson', lessonId: '0-1' },
  ],
  ['nothing, once all is done', [station('a', 'x', true), planned], null],
  ['nothing, while all are planned', [planned], null],
])('the learner goes on at %s', (_, stations, current) => {
  expect(buildRouteModel(stations).current).toEqual(current);
});

test('a line without a gate is passed by its lessons, one with a gate by that alone', () => {
  const states = [station('a', 'x x'), station('b', 'x-', true), station('c', 'xx', false), planned];
  const { stations, finished } = buildRouteModel(states);
  expect(stations.map(({ state }) => state)).toEqual(['passed', 'passed', 'active', 'planned']);
  expect(finished).toBe(false);
});

test('what was finished between two looks is announced once, with what comes next', () => {
  const before = buildRouteModel([station('a', 'x- --', false), planned, station('b', '-', false)]);
  const stage = buildRouteModel([station('a', 'xx --', false), planned, station('b', '-', false)]);
  const gate = buildRouteModel([station('a', 'xx --', true), planned, station('b', '-', false)]);
  expect(detectPromotion(before, before)).toBeNull();
  expect(detectPromotion(before, stage)).toMatchObject({
    kind: 'stage',
    finishedTitle: 'a 0',
    gateTitle: 'gate a',
    nextStage: { index: 1 },
  });
  expect(detectPromotion(before, gate)).toMatchObject({
    kind: 'station',
    finishedTitle: 'gate a',
    nextStation: { id: 'b' },
  });
});

test('the rail is solid where the learner has arrived', () => {
  const model = buildRouteModel([station('a', 'x- -', false), station('b', '-')]);
  const [first] = model.stations;
  if (!first) throw new Error('no station');
  const rails = routeRows(first, model, routePalette('#1D1A15', false)).map(({ key, top }) => [key, top]);
  expect(rails).toEqual([
    ['stage:s0', 'none'],
    ['0-0', '#3E4E86'],
    ['0-1', '#3E4E86'],
    ['stage:s1', 'dashed'],
    ['1-0', 'dashed'],
    ['gate', '#3E4E86'],
    ['next', 'dashed'],
  ]);
});
