import * as v from 'valibot';
import { readSnapshot, removeSnapshot, writeSnapshot } from '../../../lessons/runner/snapshot';

// The rules of a lesson that leads from a scene to its recap.

const COURSE_STEPS = ['scene', 'vocabulary', 'handwriting', 'grammar', 'listen', 'follow', 'recap'] as const;
export type RunnerStep = (typeof COURSE_STEPS)[number];

/** Korean learners know the words before they write them, and repeat them in their own practice. */
const KOREAN_STEPS: readonly RunnerStep[] = ['scene', 'handwriting', 'grammar', 'listen', 'recap'];

export const stepsOf = (language: string): readonly RunnerStep[] =>
  language === 'kr' ? KOREAN_STEPS : COURSE_STEPS;

export interface ConversationRun {
  step: RunnerStep;
  /** Whether the text of the conversation has been unfolded. */
  sceneRevealed: boolean;
  /** The chosen option of each question, in the order in which they are shown. */
  listenSelections: Readonly<Record<string, number>>;
}

export const freshConversation: ConversationRun = {
  step: 'scene',
  sceneRevealed: false,
  listenSelections: {},
};

/** The first choice is final. */
export const choose = (run: ConversationRun, questionId: string, option: number): ConversationRun =>
  questionId in run.listenSelections
    ? run
    : { ...run, listenSelections: { ...run.listenSelections, [questionId]: option } };

/** Whether a question is still open. Questions that cannot be heard are not asked. */
export const hasOpenQuestion = (
  { step, listenSelections }: ConversationRun,
  questions: readonly { id: string }[],
  unheard: ReadonlySet<string>,
): boolean => step === 'listen' && questions.some(({ id }) => !(id in listenSelections) && !unheard.has(id));

/** The step before or after; the same one where there is none. */
export function moveStep(run: ConversationRun, language: string, by: 1 | -1): ConversationRun {
  const steps = stepsOf(language);
  return { ...run, step: steps[steps.indexOf(run.step) + by] ?? run.step };
}

const form = v.object({
  version: v.literal(3),
  step: v.fallback(v.picklist(COURSE_STEPS), 'scene'),
  sceneRevealed: v.fallback(v.boolean(), false),
  listenSelections: v.fallback(v.record(v.string(), v.pipe(v.number(), v.integer())), {}),
});

/** What is stored to resume a lesson. */
type AdvancedSnapshot = v.InferOutput<typeof form>;

export function conversationKey(language: string, track: string, lessonId: string): string {
  const edition = language === 'kr' ? '-editorial-20260922' : '';
  return `native-starter-advanced-${language}-${track}-${lessonId}${edition}`;
}

export function readConversation(key: string, language: string): ConversationRun {
  const stored = readSnapshot(key, form);
  if (!stored) return freshConversation;
  const { version, ...run } = stored;
  return stepsOf(language).includes(run.step) ? run : { ...run, step: 'scene' };
}

export const writeConversation = (key: string, run: ConversationRun): void =>
  void writeSnapshot(key, { version: 3, ...run } satisfies AdvancedSnapshot);

export const forgetConversation = removeSnapshot;
