import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { haptics } from '../../../core/device/haptics';
import { useDailyQuests } from '../../../core/queries/useProgress';
import { useUserId } from '../../../core/queries/useUserId';
import { drawnRoutes } from '../../../core/screenLoaders';
import type { AcademyPaneKey } from '../../../courses/academyPanes';
import { useUiLocale } from '../../../i18n/uiLocale';
import { useFreshOnFocus } from '../../../learning/books/useFreshOnFocus';
import { openSystemSettings } from '../../../platform/systemLinks';
import { HeaderButton } from '../../../ui/HeaderButton';
import { ListChecks } from '../../../ui/icons';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { AcademyInboxSheet } from './AcademyInboxSheet';
import type { AcademyNotification } from './notifications';
import { isOpenQuest } from './openQuests';
import type { AcademyPriorityTask } from './todayPriority';
import { useAcademyNotices } from './useAcademyNotices';
import { useTodayTask } from './useTodayTask';

interface Props {
  /** The route asks for the sheet, which then opens once. */
  isWanted: boolean;
  onOpenPane(pane: AcademyPaneKey): void;
}

/** The button of the tasks and notices with their number, and their sheet. */
export function AcademyInbox({ isWanted, onOpenPane }: Props) {
  const { t } = useUiLocale();
  const { colors, fonts } = useAppTheme();
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const isLearner = useUserId() !== '';
  const [isOpen, setOpen] = useState(false);
  const { task, dueReviews, refresh } = useTodayTask();
  const { notices, markRead, markAllRead } = useAcademyNotices(dueReviews, isOpen);
  const { data: quests = [] } = useDailyQuests();
  const priorityTask = isLearner ? task : undefined;
  // This page stays mounted while quests are finished on others and reviews fall due.
  useFreshOnFocus(['me', 'daily-quests']);
  useFreshOnFocus(['exam']);
  useFreshOnFocus(['words', 'starter-review']);

  useEffect(() => {
    if (!isWanted) return;
    setOpen(true);
    navigation.setParams({ inbox: undefined });
  }, [isWanted, navigation]);

  const count =
    notices.filter(({ isRead }) => !isRead).length +
    (isLearner ? quests.filter(isOpenQuest).length : 0) +
    Number(priorityTask?.countsTowardBadge ?? false);

  /** Every choice in the sheet leads to another page. */
  function leave(go: () => void): void {
    setOpen(false);
    go();
  }
  const openProfile = (screen: string) =>
    navigation.getParent()?.navigate('Profile', { screen, initial: false });

  function openNotice({ id, action }: AcademyNotification): void {
    markRead(id);
    leave(() => {
      if (action === 'examReview') navigation.navigate('ExamReview');
      else if (action === 'learningReminder') openProfile('Settings');
      else openSystemSettings().catch(() => {});
    });
  }

  function openTask({ action }: AcademyPriorityTask): void {
    leave(() => (action.type === 'pane' ? onOpenPane(action.tab) : navigation.navigate(action.name)));
  }

  return (
    <View>
      <HeaderButton
        icon={ListChecks}
        accessibilityLabel={t('academy.inbox')}
        value={count > 0 ? String(count) : undefined}
        onPress={() => {
          haptics.selection();
          setOpen(true);
        }}
      />
      {count > 0 && (
        <View aria-hidden pointerEvents="none" style={[styles.badge, { backgroundColor: colors.red }]}>
          <Text style={[styles.count, { fontFamily: fonts.latinBold }]}>{count > 99 ? '99+' : count}</Text>
        </View>
      )}
      <AcademyInboxSheet
        visible={isOpen}
        notifications={notices}
        priorityTask={priorityTask}
        onClose={() => setOpen(false)}
        onOpenExperience={
          drawnRoutes.has('Experience') ? () => leave(() => openProfile('Experience')) : undefined
        }
        onOpenNotification={openNotice}
        onMarkAllRead={markAllRead}
        onOpenPriority={openTask}
        onRefresh={isLearner ? refresh : undefined}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: 0,
    right: -2,
    minWidth: 17,
    minHeight: 17,
    borderRadius: 9,
    paddingHorizontal: 4,
    alignItems: 'center',
    justifyContent: 'center',
  },
  count: { color: '#FFFFFF', fontSize: 10, lineHeight: 13 },
});
