import type { RouteLesson, RouteModel, RouteStage, RouteStation } from './routeModel';
import type { RoutePalette } from './routePalette';

type Kind =
  | { type: 'stage'; stage: RouteStage }
  | { type: 'lesson'; lesson: RouteLesson; stage: RouteStage }
  | { type: 'gate' }
  | { type: 'next' };

export interface RouteRow {
  key: string;
  kind: Kind;
  /** The rail above and below the row's dot: "none", "dashed" or a colour. */
  top: string;
  bottom: string;
}

/** What stands along one line, from its first stage to the way on. */
export function routeRows(
  station: RouteStation,
  { stations }: RouteModel,
  palette: RoutePalette,
): RouteRow[] {
  const kinds: (Kind & { key: string })[] = [
    ...station.stages.flatMap((stage) => [
      { type: 'stage' as const, key: `stage:${stage.id}`, stage },
      ...stage.lessons.map((lesson) => ({ type: 'lesson' as const, key: lesson.id, lesson, stage })),
    ]),
    { type: 'gate', key: 'gate' },
    { type: 'next', key: 'next' },
  ];
  const isReached = (i: number): boolean => {
    const kind = kinds[i];
    if (kind?.type === 'lesson') return kind.lesson.state !== 'open';
    if (kind?.type === 'stage') return isReached(i + 1);
    return kind?.type === 'gate' || station.gate.state === 'done';
  };
  const railInto = (i: number): string => {
    if (i === 0 || i === kinds.length) return 'none';
    if (!isReached(i)) return 'dashed';
    if (kinds[i]?.type !== 'next') return palette.line(station.index);
    return stations[station.index + 1] ? palette.line(station.index + 1) : 'none';
  };
  return kinds.map(({ key, ...kind }, i) => ({
    key,
    kind,
    top: railInto(i),
    bottom: railInto(i + 1),
  }));
}
