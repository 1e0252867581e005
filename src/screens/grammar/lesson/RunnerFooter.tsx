/*
 * Chooses the main button of the footer from the run: close once it is completed, finish on the
 * last of STEPS, and continue on the steps before.
 */
import { useUiLocale } from '../../../i18n/uiLocale';
import { StepFooter } from '../../../lessons/runner/StepFooter';
import { Check, ChevronRight } from '../../../ui/icons';
import { type GrammarRun, STEPS } from './grammarRun';

interface Props {
  run: GrammarRun;
  canGoOn: boolean;
  onPrevious(): void;
  onContinue(): void;
  onFinish(): void;
  onClose(): void;
}

/** Back and on through the steps, and out of the finished lesson. */
export function RunnerFooter({ run, canGoOn, onPrevious, onContinue, onFinish, onClose }: Props) {
  const { t } = useUiLocale();
  // Comes first, as a completed run that still stands on the last step would otherwise offer to
  // finish again.
  if (run.completed) return <StepFooter label={t('krGrammar.backRoute')} canGoOn onPrimary={onClose} />;
  const isLast = run.step === STEPS.at(-1);
  return (
    <StepFooter
      label={t(isLast ? 'krGrammar.finish' : 'common.continue')}
      icon={isLast ? Check : ChevronRight}
      canGoOn={canGoOn}
      onPrimary={isLast ? onFinish : onContinue}
      isFirst={run.step === STEPS[0]}
      onPrevious={onPrevious}
    />
  );
}
