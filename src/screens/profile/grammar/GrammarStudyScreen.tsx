/*
 * Shows how much of the grammar library the learner has finished. The category tree and the
 * learner's progress come from two separate queries, and the screen joins them by chapter id to
 * count the chapters and the finished ones in each category. The counts feed one row per category,
 * and a press on a row opens that category in the academy. The two buttons at the bottom stay in
 * place while the queries load or after they fail.
 */
import { useNavigation } from '@react-navigation/native';
import { useQuery } from '@tanstack/react-query';
import { RefreshControl, StyleSheet, View } from 'react-native';
import * as v from 'valibot';
import { grammarApi } from '../../../core/endpoints/grammarApi';
import { getLearningLanguage } from '../../../core/learningLanguage';
import { openInAcademy, type StackNavigation } from '../../../core/openInTab';
import { wholeAnswerOf } from '../../../core/queries/answerOf';
import { cacheTime, staleTime } from '../../../core/queries/freshness';
import type { GrammarCategory } from '../../../core/records/grammar';
import { visibleGrammarCategories } from '../../../courses/grammar/library';
import { useUiLocale } from '../../../i18n/uiLocale';
import { useGrammarProgress } from '../../../lessons/grammar/useGrammar';
import { Button } from '../../../ui/Button';
import { EmptyState } from '../../../ui/EmptyState';
import { ErrorState } from '../../../ui/ErrorState';
import { ChevronRight } from '../../../ui/icons';
import { Loading } from '../../../ui/Loading';
import { ProfileSubpageHeader } from '../../../ui/ProfileSubpageHeader';
import { Screen } from '../../../ui/Screen';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';
import { hairline } from '../../../ui/theme/scales';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { GrowthCard } from '../kit/GrowthCard';
import { ProfileMetricChip } from '../kit/ProfileChips';
import { ProfileSageTrack } from '../kit/ProfileSageTrack';
import { ProfileSectionTitle } from '../kit/ProfileSectionTitle';

/** A server may send null for none. */
const categories = v.nullable(v.array(v.object({})));

/**
 * The language is part of the query key, so each learning language has its own cached tree and a
 * change of language does not show the categories of the last one.
 */
function useCategories() {
  const language = getLearningLanguage();
  return useQuery({
    queryKey: ['learn', 'grammar', 'tree', language],
    // The schema names no fields, so it asks only for null or a list of objects and does not check
    // ids or names. Null becomes an empty list before the visible categories are picked, and is
    // therefore not treated as a failed request.
    queryFn: async () => {
      const tree = await wholeAnswerOf(categories, grammarApi.getCategoryTree(language));
      return visibleGrammarCategories(language, tree ?? []);
    },
    staleTime: staleTime.static,
    gcTime: cacheTime.static,
  });
}

/**
 * Goes down through the subcategories and returns the chapter ids in one flat list: two
 * subcategories with 3 and 2 chapters give five ids. The defaults stand in for an absent list, not
 * for null.
 */
const chaptersIn = ({ subcategories = [] }: GrammarCategory): string[] =>
  subcategories.flatMap(({ chapters = [] }) => chapters.map(({ id }) => id));

/** How far the learner has come in the grammar library, and the ways into it. */
export function GrammarStudyScreen() {
  const { t } = useUiLocale();
  const navigation = useNavigation<StackNavigation>();
  const tree = useCategories();
  const progress = useGrammarProgress();
  // Serves both the pull to refresh and the retry button of the error state.
  const readAgain = () => {
    void tree.refetch();
    // A manual refetch runs even when a query is disabled, so without this check the progress
    // request would be sent although it is switched off.
    if (progress.isEnabled) void progress.refetch();
  };
  // Without progress data this is an empty set, and each category then counts 0 finished chapters.
  const done = new Set(progress.data?.completedChapterIds);
  // Only ids that occur in the tree are counted, so a finished chapter outside the visible
  // categories changes no row. With chapters a, b and c and the finished ids b and x, total is 3
  // and done is 1.
  const categories = (tree.data ?? []).map((category) => {
    const chapters = chaptersIn(category);
    return { category, total: chapters.length, done: chapters.filter((id) => done.has(id)).length };
  });
  // Loading of either query is tested first, then failure of either; if both have failed, the
  // message of the tree is shown. The chip for finished chapters prefers the server's
  // totalCompleted and falls back to the size of the set, so it can differ from the sum of the
  // rows.
  return (
    <Screen
      header={<ProfileSubpageHeader title={t('profile.grammarStudy')} />}
      contentStyle={{ paddingHorizontal: 16 }}
      refreshControl={
        <RefreshControl refreshing={tree.isRefetching || progress.isRefetching} onRefresh={readAgain} />
      }
    >
      <View style={styles.column}>
        {tree.isLoading || progress.isLoading ? (
          <Loading label={t('profile.gsLoading')} />
        ) : tree.isError || progress.isError ? (
          <ErrorState message={(tree.error ?? progress.error)?.message} onRetry={readAgain} />
        ) : (
          <>
            <View style={styles.chips}>
              <ProfileMetricChip value={categories.length} label={t('profile.gsCategories')} />
              <ProfileMetricChip
                value={categories.reduce((sum, { total }) => sum + total, 0)}
                label={t('profile.gsChapters')}
              />
              <ProfileMetricChip
                value={progress.data?.totalCompleted ?? done.size}
                label={t('profile.gsDone')}
              />
            </View>
            {categories.length === 0 ? (
              <EmptyState title={t('profile.gsEmpty')} body={t('profile.gsEmptyMsg')} />
            ) : (
              <View style={styles.section}>
                <ProfileSectionTitle title={t('profile.gsCatDone')} />
                <GrowthCard hero={false} padded={false}>
                  {categories.map((one, place) => (
                    <CategoryRow
                      key={one.category.id}
                      {...one}
                      isFirst={place === 0}
                      onPress={() =>
                        openInAcademy(navigation, 'GrammarSub', {
                          categoryId: one.category.id,
                          title: one.category.name,
                        })
                      }
                    />
                  ))}
                </GrowthCard>
              </View>
            )}
          </>
        )}
        <Button label={t('profile.gsOpen')} onPress={() => openInAcademy(navigation, 'Grammar', undefined)} />
        {/* In some editions no other page leads to them. */}
        <Button
          tone="neutral"
          label={t('grammar.favorites')}
          onPress={() => openInAcademy(navigation, 'GrammarFavorites', undefined)}
        />
      </View>
    </Screen>
  );
}

interface RowProps {
  category: GrammarCategory;
  total: number;
  done: number;
  /**
   * The first row has no line above it; the later ones draw their own.
   */
  isFirst: boolean;
  onPress(): void;
}

function CategoryRow({ category, total, done, isFirst, onPress }: RowProps) {
  const { colors, fonts } = useAppTheme();
  // Without the test for total, an empty category would pass as complete, since 0 equals 0. The
  // track below makes the same test to avoid a division by zero. With 3 of 4 the track stands at
  // 0.75 in the accent colour, with 4 of 4 at 1 in green.
  const isComplete = total > 0 && done === total;
  return (
    <Tap
      onPress={onPress}
      style={[styles.row, !isFirst && { borderTopWidth: hairline, borderTopColor: colors.line }]}
      pressedStyle={{ opacity: 0.74 }}
    >
      <View style={styles.head}>
        <Text numberOfLines={1} style={[styles.name, { color: colors.ink }]}>
          {category.name}
        </Text>
        <Text style={[styles.count, { fontFamily: fonts.groteskBold, color: colors.ink2 }]}>
          {`${done} / ${total}`}
        </Text>
        <ChevronRight color={colors.inkFaint} size={14} strokeWidth={2.4} />
      </View>
      <ProfileSageTrack
        progress={total > 0 ? done / total : 0}
        color={isComplete ? colors.green : colors.accent}
      />
    </Tap>
  );
}

const styles = StyleSheet.create({
  column: { gap: 16 },
  chips: { flexDirection: 'row', gap: 8 },
  section: { gap: 10 },
  row: { padding: 14, gap: 8 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flex: 1, minWidth: 0, fontSize: 13.5, lineHeight: 19, fontWeight: '700' },
  count: { fontSize: 12.5, lineHeight: 17, fontVariant: ['tabular-nums'] },
});
