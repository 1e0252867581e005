import * as v from 'valibot';
import { academyScopedStorage } from '../../core/academyProgress';
import type { ThaiPilotPackage, ThaiPilotQuestion } from './pilot';

/** The chosen option of each question. */
export type ThaiPilotAnswers = Readonly<Record<string, string>>;

/** A set of answers as the device keeps it. */
export interface ThaiPilotSavedAnswers {
  version: 1;
  answers: ThaiPilotAnswers;
}

type Version = Pick<ThaiPilotPackage, 'id' | 'version'>;

const keyOf = ({ id, version }: Version, set: string) => `${id}:v${version}:answers:${set}`;

const saved = v.object({ answers: v.record(v.string(), v.unknown()) });

function parsed(text: string | null): unknown {
  try {
    return JSON.parse(text ?? 'null');
  } catch {
    return null;
  }
}

/** What the device has kept of one unit or of the diagnostic, as far as it still fits the questions. */
export function readThaiPilotAnswers(
  pilot: Version,
  set: string,
  questions: readonly Pick<ThaiPilotQuestion, 'id' | 'options'>[],
): ThaiPilotAnswers {
  const { success, output } = v.safeParse(saved, parsed(academyScopedStorage.getItem(keyOf(pilot, set))));
  if (!success) return {};
  const answers = new Map(Object.entries(output.answers));
  return Object.fromEntries(
    questions.flatMap(({ id, options }) => {
      const chosen = options.find((option) => option.id === answers.get(id));
      return chosen ? [[id, chosen.id]] : [];
    }),
  );
}

/** False when the device did not keep them. */
export function saveThaiPilotAnswers(pilot: Version, set: string, answers: ThaiPilotAnswers): boolean {
  const record: ThaiPilotSavedAnswers = { version: 1, answers };
  return academyScopedStorage.setItem(keyOf(pilot, set), JSON.stringify(record));
}
