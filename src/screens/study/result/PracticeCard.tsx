import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useUserId } from '../../../core/queries/useUserId';
import { useUiLocale } from '../../../i18n/uiLocale';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { StudyTabs } from '../StudyTabs';
import { resultTier } from './resultFigures';
import type { ResultLayoutProps } from './resultProps';
import { StudyCard } from './StudyCard';
import { useTierTints } from './TierStrip';
import { TodayCopybook } from './TodayCopybook';
import { WordChips } from './WordChips';

type PracticeTab = 'weak' | 'copybook';

/** What needs more practice, and what the learner wrote today. */
export function PracticeCard(props: ResultLayoutProps) {
  const { learnIds, wordById, inkStore, figures } = props;
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const [chosen, choose] = useState<PracticeTab>();
  const hasCopybook = learnIds.length > 0;
  const tab = chosen ?? (figures.weak.length > 0 || !hasCopybook ? 'weak' : 'copybook');
  const ownWords = props.customReview?.words.filter(({ systemWordId }) => !systemWordId);
  const isInDictionary = (id: string) => !ownWords?.some((word) => word.id === id);
  const tabs: { key: PracticeTab; label: string; count?: number }[] = [
    { key: 'weak', label: t('study.kr.result.weakTitle'), count: figures.weak.length },
  ];
  if (hasCopybook) tabs.push({ key: 'copybook', label: t('study.todaySheet') });

  return (
    <StudyCard style={styles.card}>
      <View style={styles.head}>
        <StudyTabs tabs={tabs} active={tab} onChange={(key) => choose(key)} />
        <TabNote tab={tab} isFiled={figures.weak.length > 0 && figures.weak.every(isInDictionary)} />
      </View>
      {tab === 'copybook' ? (
        <TodayCopybook embedded wordIds={learnIds} wordById={wordById} inkStore={inkStore} />
      ) : figures.weak.length > 0 ? (
        <WeakWords {...props} />
      ) : (
        <View style={styles.empty}>
          <Text style={{ fontSize: 13, color: colors.ink3 }}>{t('study.kr.result.weakEmpty')}</Text>
        </View>
      )}
    </StudyCard>
  );
}

function WeakWords({ figures, ratings, wordById }: ResultLayoutProps) {
  const tints = useTierTints();
  return (
    <ScrollView nestedScrollEnabled showsVerticalScrollIndicator={false}>
      <WordChips ids={figures.weak} wordById={wordById} dot={(id) => tints[resultTier(ratings, id)]} />
    </ScrollView>
  );
}

function TabNote({ tab, isFiled }: { tab: PracticeTab; isFiled: boolean }) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  // Only the server has a book of wrong answers, so a guest's are not added to one.
  const isGuest = useUserId() === '';
  const filed = isFiled && !isGuest ? t('study.kr.result.weakAdded') : '';
  const note = tab === 'copybook' ? t('study.realInk') : filed;
  return (
    <Text
      numberOfLines={1}
      adjustsFontSizeToFit
      minimumFontScale={0.85}
      style={[styles.note, { color: colors.ink3 }]}
    >
      {note}
    </Text>
  );
}

const styles = StyleSheet.create({
  card: { flex: 1, minHeight: 0, paddingVertical: 12, gap: 10 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  note: { flexShrink: 1, marginLeft: 'auto', fontSize: 11 },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
