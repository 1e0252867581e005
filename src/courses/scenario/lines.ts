import type { PracticalLesson } from './records';

/** One line of a lesson's text, whatever kind of text it is. */
export interface LessonLine {
  id: string;
  speaker: string;
  isLearner: boolean;
  target: string;
  translation: string;
  politeTarget?: string;
  casualTarget?: string;
  note?: string;
}

/** `typeLabel` names a passage that has no title. */
export function linesOf({ id, body }: PracticalLesson, typeLabel = ''): LessonLine[] {
  if (body.turns)
    return body.turns.map(({ speechLevelNote, ...turn }) => ({ ...turn, note: speechLevelNote }));
  if (body.items)
    return body.items.map(({ heading, ...item }) => ({ ...item, speaker: heading, isLearner: false }));
  if (!body.target) return [];
  return [
    {
      id: `${id}-body`,
      speaker: body.title || typeLabel,
      isLearner: false,
      target: body.target,
      translation: body.translation ?? '',
    },
  ];
}

export const hasSpeechLevels = (lines: readonly LessonLine[]): boolean =>
  lines.some(({ politeTarget, casualTarget }) => politeTarget && casualTarget);

/** A line as it is shown and spoken: among friends, or politely. */
export const textOfLine = ({ target, politeTarget, casualTarget }: LessonLine, casual: boolean): string =>
  (casual ? casualTarget : politeTarget) || target;
