import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { haptics } from '../../../../core/device/haptics';
import { openInStudy, type StackNavigation } from '../../../../core/openInTab';
import type { LibraryBookDetail, LibraryState } from '../../../../core/records/library';
import type { ProfileRoutes } from '../../../../core/routes';
import { useUiLocale } from '../../../../i18n/uiLocale';
import { getActiveLearningBookId } from '../../../../learning/books/activeBook';
import { useBookOverview } from '../../../../learning/books/bookOverview';
import { useSetActiveBook } from '../../../../learning/books/useActiveBook';
import { CirclePlus, SlidersHorizontal } from '../../../../ui/icons';
import { ProfileSubpageHeader } from '../../../../ui/ProfileSubpageHeader';
import { useAppTheme } from '../../../../ui/theme/useAppTheme';
import { DailyGoalSheet } from '../../plan/DailyGoalSheet';
import { PlanSettingsSheet } from '../../settings/PlanSettingsSheet';
import { LibraryCard, libraryStyles } from '../LibraryCard';
import { LibraryPage } from '../LibraryPage';
import { LibraryRow } from '../LibraryRow';
import { useLibraryDesign } from '../libraryDesign';
import { useLibraryBookDetail } from '../useLibrary';
import { BottomBar } from './BottomBar';
import { InfoCard } from './InfoCard';
import { MasteryCard } from './MasteryCard';
import { RecordCard } from './RecordCard';
import { ResetCard } from './ResetCard';
import { ReviewCard } from './ReviewCard';

/** Makes the book the active one, then runs an action. */
function useStudyBook(bookId: string, detail: LibraryBookDetail | undefined) {
  const isKnownActive = detail?.book.isActive === true;
  const overview = useBookOverview(detail !== undefined && !isKnownActive).data;
  const isActive = isKnownActive || getActiveLearningBookId(overview?.activeBook) === bookId;
  const { mutate, isPending } = useSetActiveBook();
  function withBook(action: () => void): void {
    if (isActive) {
      action();
      return;
    }
    haptics.selection();
    mutate(bookId, { onSuccess: action });
  }
  return { withBook, isPending };
}

export function LibraryBookScreen() {
  const { params } = useRoute<RouteProp<ProfileRoutes, 'LibraryBook'>>();
  const { bookId, bookName } = params;
  const navigation = useNavigation<StackNavigation>();
  const query = useLibraryBookDetail(bookId);
  const detail = query.data;
  const { withBook, isPending } = useStudyBook(bookId, detail);

  const openWords = (state?: LibraryState) =>
    navigation.navigate('LibraryWords', { bookId, bookName, state });
  // The day's words include the due ones of every book.
  const openStudy = () => openInStudy(navigation, 'StudyHome', { studyPlan: true });
  // Does not call away a learner who has gone to another page meanwhile.
  const goOn = () => navigation.isFocused() && openStudy();

  return (
    <View style={styles.page}>
      <LibraryPage
        query={query}
        bottomSpace={110}
        header={<ProfileSubpageHeader title={detail?.book.name ?? bookName} />}
      >
        {(found) => (
          <>
            <InfoCard detail={found} />
            <MasteryCard book={found.book} onOpenState={openWords} />
            <ReviewCard detail={found} onReview={openStudy} />
            <RecordCard detail={found} />
            <SettingsCard dailyNewWords={found.dailyNewWords} />
            <ResetCard bookId={bookId} learned={found.book.counts.learned} />
          </>
        )}
      </LibraryPage>
      {detail && (
        <BottomBar
          dueToday={detail.dueToday}
          isBusy={isPending}
          onManage={() => openWords()}
          onReview={openStudy}
          onContinue={() => withBook(goOn)}
        />
      )}
    </View>
  );
}

function SettingsCard({ dailyNewWords }: { dailyNewWords: number }) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const { accentDeep } = useLibraryDesign();
  const [open, setOpen] = useState<'goal' | 'settings'>();
  const close = () => setOpen(undefined);
  return (
    <LibraryCard style={styles.rows}>
      <LibraryRow
        icon={CirclePlus}
        tint={accentDeep}
        title={t('library.setting.daily')}
        value={t('library.dailyNew', { count: dailyNewWords })}
        onPress={() => setOpen('goal')}
      />
      <View style={[libraryStyles.divider, { backgroundColor: colors.line }]} />
      <LibraryRow
        icon={SlidersHorizontal}
        tint={accentDeep}
        title={t('study.settings')}
        onPress={() => setOpen('settings')}
      />
      <DailyGoalSheet open={open === 'goal'} goal={dailyNewWords} onClose={close} />
      <PlanSettingsSheet open={open === 'settings'} onClose={close} />
    </LibraryCard>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  rows: { padding: 0, gap: 0, overflow: 'hidden' },
});
