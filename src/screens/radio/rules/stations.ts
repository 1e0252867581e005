import type { RadioProgramme } from './programmes';

export interface RadioStation {
  id: string;
  title: string;
  /** In MHz, with one decimal. */
  freq: number;
  color: string;
}

export const STATION_COLORS = ['#4A6DA7', '#A14362', '#38875F', '#BC8A2F', '#6A4A86'];

const FIRST = 88.6;
const WIDEST_STEP = 3.8;
const BAND = 19;

/** Lays stations out on the FM band. */
export function buildStations(pairs: [id: string, title: string][]): RadioStation[] {
  const step = pairs.length > 1 ? Math.min(WIDEST_STEP, BAND / (pairs.length - 1)) : 0;
  return pairs.map(([id, title], i) => ({
    id,
    title,
    // The sum of two such figures may come out a hair below the half.
    freq: Math.round(Number(((FIRST + i * step) * 10).toFixed(6))) / 10,
    color: STATION_COLORS[i % STATION_COLORS.length] ?? '',
  }));
}

export const stationsOf = (programmes: RadioProgramme[]): RadioStation[] =>
  buildStations([...new Map(programmes.map(({ channel, channelTitle }) => [channel, channelTitle]))]);

/** The easiest first: N5 stands before N4. */
export function levelsOf(programmes: RadioProgramme[]): string[] {
  const levels = [...new Set(programmes.flatMap(({ level }) => level || []))].sort();
  return levels.every((level) => /^N\d$/.test(level)) ? levels.reverse() : levels;
}

export const frequencyText = (station?: RadioStation): string => station?.freq.toFixed(1) ?? '--.-';
