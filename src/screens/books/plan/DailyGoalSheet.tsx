import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { useStudySetting } from '../../../learning/settings/useStudySetting';
import { AppSheet } from '../../../ui/AppSheet';
import { AppSheetCardGroup } from '../../../ui/sheet/AppSheetCardGroup';
import { GoalStepper } from './GoalStepper';

interface Props {
  open: boolean;
  /** Shown until the learner's settings have come. */
  goal: number;
  onClose(): void;
}

/** The goal of the day by itself, for pages that lie outside the learning plan. */
export function DailyGoalSheet({ open, goal, onClose }: Props) {
  const { t } = useUiLocale();
  const wish = useStudySetting('dailyNewWords');
  return (
    <AppSheet
      open={open}
      onClose={onClose}
      heightPercent={32}
      title={t('study.kr.plan.goal')}
      subtitle={t('study.kr.settings.subtitle')}
      closeAccessibilityLabel={t('common.close')}
    >
      <View style={styles.content}>
        <AppSheetCardGroup>
          <GoalStepper goal={wish.value ?? goal} canChange={wish.canChange} onChange={wish.change} />
        </AppSheetCardGroup>
      </View>
    </AppSheet>
  );
}

const styles = StyleSheet.create({ content: { paddingHorizontal: 20, paddingTop: 6, paddingBottom: 28 } });
