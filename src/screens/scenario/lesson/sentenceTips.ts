import type { PracticalLesson } from '../../../courses/scenario/records';
import type { LessonDetailPick } from './openLesson';

interface SentenceTip {
  title: string;
  explanation: string;
  exampleTarget?: string;
  exampleTranslation?: string;
}

/** The tip about this very sentence, else one about a word in it, else what the line itself notes. */
export function tipFor(
  { usageTips }: PracticalLesson,
  { target, note }: LessonDetailPick,
  forms: readonly string[],
  noteTitle: string,
): SentenceTip | undefined {
  return (
    usageTips.find(({ exampleTarget }) => exampleTarget === target) ??
    usageTips.find(({ exampleTarget }) => forms.some((form) => exampleTarget.includes(form))) ??
    (note ? { title: noteTitle, explanation: note } : undefined)
  );
}

export function similarSentence(
  { scenarioVariants }: PracticalLesson,
  { target }: LessonDetailPick,
  tip: SentenceTip | undefined,
): { target: string; translation: string } | undefined {
  if (tip?.exampleTarget && tip.exampleTarget !== target) {
    return { target: tip.exampleTarget, translation: tip.exampleTranslation ?? '' };
  }
  const variant = scenarioVariants.find(({ targetPrompt }) => targetPrompt !== target);
  return variant && { target: variant.targetPrompt, translation: variant.translation };
}
