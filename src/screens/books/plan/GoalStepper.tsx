import { haptics } from '../../../core/device/haptics';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AppSheetStepper } from '../../../ui/sheet/AppSheetStepper';
import { nextGoal } from './planFigures';

interface Props {
  goal: number;
  canChange: boolean;
  onChange(goal: number): void;
}

/** How many new words a day the learner wants. */
export function GoalStepper({ goal, canChange, onChange }: Props) {
  const { t } = useUiLocale();
  function stepDaily(direction: 1 | -1): void {
    haptics.selection();
    onChange(nextGoal(goal, direction));
  }
  return (
    <AppSheetStepper
      title={t('study.dailyNewWords')}
      subtitle={t('study.kr.plan.dailyNewSub')}
      valueText={String(goal)}
      canDecrease={canChange && nextGoal(goal, -1) < goal}
      canIncrease={canChange && nextGoal(goal, 1) > goal}
      onDecrease={() => stepDaily(-1)}
      onIncrease={() => stepDaily(1)}
      decreaseLabel={t('study.decreaseDailyNew')}
      increaseLabel={t('study.increaseDailyNew')}
    />
  );
}
