import { expect, test } from 'vitest';
import { axisScores, radarInsight, readRadar } from './radarAxes';

const stat = (averageAccuracy: number, totalCompleted = 1) => ({ averageAccuracy, totalCompleted });
const t = (key: string, values?: object) => [key, ...Object.values(values ?? {})].join(' ');
const read = (modules: Parameters<typeof axisScores>[0], average?: number) => {
  const radar = readRadar(axisScores(modules, false, t), average);
  return [radar.composite, radarInsight(radar, t)];
};

test.each([
  ['nothing practised', {}, [undefined, 'profile.radarNeedMore']],
  ['an empty record', { write: stat(0, 0) }, [undefined, 'profile.radarNeedMore']],
  ['one way only', { Write: stat(64) }, [64, 'profile.radarOneAxis profile.modeWrite 64']],
  ['never right is a score', { write: stat(0) }, [0, 'profile.radarOneAxis profile.modeWrite 0']],
  ['all the same', { write: stat(70), match: stat(70) }, [70, 'profile.radarEven']],
  [
    'a game under its other name, beyond a hundred',
    { match: stat(0, 0), 'word-match': stat(120), classroom: stat(50) },
    [75, 'profile.radarGap profile.methodClassroom 50 profile.axisMatch 100'],
  ],
] as const)('%s', (_case, modules, expected) => {
  expect(read(modules)).toEqual(expected);
});

test('the average of the month counts where it is better', () => {
  expect(read({ write: stat(60) }, 80)[0]).toBe(80);
});
