/*
 * Shows the practices as cards and picks the exercise by type: 'ordering' gets OrderingExercise,
 * the others ChoiceQuestion. Their answers stay apart in the run, words in run.placed and options
 * in run.practice, both by practice id.
 */
import { useUiLocale } from '../../../i18n/uiLocale';
import { LessonCard } from '../../../lessons/kit/LessonCard';
import { ChoiceQuestion } from './ChoiceQuestion';
import type { StepProps } from './GrammarRunner';
import { choose, place } from './grammarRun';
import { OrderingExercise } from './OrderingExercise';
import { QuestionTitle } from './QuestionTitle';

/**
 * Clearing stores an empty list for that one practice and keeps the rest. `place` takes and
 * returns the whole run, while `choose` works on one map, which has to be spread back into the
 * run.
 */
export function PracticeStep({ lesson, run, onChange }: StepProps) {
  const { t } = useUiLocale();
  return lesson.practices.map((practice, i) => (
    <LessonCard key={practice.id}>
      <QuestionTitle>{t('krGrammar.practiceN', { n: i + 1, prompt: practice.prompt })}</QuestionTitle>
      {practice.type === 'ordering' ? (
        <OrderingExercise
          practice={practice}
          placed={run.placed[practice.id] ?? []}
          onPlace={(word) => onChange(place(run, practice.id, word))}
          onClear={() => onChange({ ...run, placed: { ...run.placed, [practice.id]: [] } })}
        />
      ) : (
        <ChoiceQuestion
          label={practice.prompt}
          question={practice}
          seed={`korean-grammar-practice|${practice.id}`}
          chosen={run.practice[practice.id]}
          explanation={practice.explanation}
          onChoose={(option) => onChange({ ...run, practice: choose(run.practice, practice.id, option) })}
        />
      )}
    </LessonCard>
  ));
}
