import type { RouteModel, RouteStage, RouteStation } from './routeModel';

/** What the learner has just finished, and what comes after it. */
export interface RoutePromotion {
  kind: 'station' | 'stage';
  stationId: string;
  stationIndex: number;
  finishedTitle: string;
  /** Of the station, whether it is passed or not. */
  gateTitle: string;
  nextStage?: RouteStage;
  nextStation?: RouteStation;
}

/** Compares the last map with the new one. A passed gate counts more than a finished stage. */
export function detectPromotion(previous: RouteModel, next: RouteModel): RoutePromotion | null {
  for (const station of next.stations) {
    const before = previous.stations.find(({ id }) => id === station.id);
    if (station.state === 'planned' || !before) continue;
    const found = {
      stationId: station.id,
      stationIndex: station.index,
      gateTitle: station.gate.title,
      nextStation: next.stations.slice(station.index + 1).find(({ state }) => state !== 'planned'),
    };
    const { gate, stages } = station;
    if (gate.hasContent && gate.state === 'done' && before.gate.state !== 'done') {
      return { ...found, kind: 'station', finishedTitle: gate.title };
    }
    const finished = stages.find(
      ({ id, complete }) => complete && before.stages.some((stage) => stage.id === id && !stage.complete),
    );
    if (finished) {
      const following = stages[finished.index + 1];
      return {
        ...found,
        kind: 'stage',
        finishedTitle: finished.title,
        nextStage: following?.complete ? undefined : following,
      };
    }
  }
  return null;
}
