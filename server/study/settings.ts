import type { WordsSettings } from '../../src/core/records/study';
import { STUDY_DEFAULTS } from '../../src/core/studyDefaults';
import { collection, save } from '../records';
import { Refusal } from '../refusal';

type Settings = Required<WordsSettings>;

const LIMITS: Record<string, [least: number, most: number]> = {
  dailyNewWords: [1, 100],
  playbackSpeed: [0.5, 2],
};
const USUAL_LIMITS = [1, 365] as const;

const settings = collection<WordsSettings>('settings');

export const settingsOf = (userId: string): Settings => ({ ...STUDY_DEFAULTS, ...settings.get(userId) });

function check(name: string, value: unknown): void {
  const [least, most] = LIMITS[name] ?? USUAL_LIMITS;
  const isFitting = typeof value !== 'number' || (value >= least && value <= most);
  if (!isFitting) throw new Refusal(400, { zh: '设置超出了允许的范围', en: 'This setting is out of range' });
}

/** Takes over the members that are settings and have the right kind of value. */
export function changeSettings(userId: string, members: Readonly<Record<string, unknown>>): void {
  const changed = { ...settings.get(userId) } as Record<string, unknown>;
  for (const [name, usual] of Object.entries(STUDY_DEFAULTS)) {
    const value = members[name];
    if (typeof value !== typeof usual) continue;
    check(name, value);
    changed[name] = value;
  }
  save(settings.put(userId, changed));
}
