import { useNavigation } from '@react-navigation/native';
import { useMemo, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useLearner } from '../../../core/learner';
import { useLearningLanguage } from '../../../core/learningLanguage';
import { academyPreviewGrammarTree } from '../../../courses/grammar/previewTree';
import { useUiLocale } from '../../../i18n/uiLocale';
import { useGrammarProgress, useGrammarTree } from '../../../lessons/grammar/useGrammar';
import { AcademyCourseLayout } from '../../../lessons/kit/course/AcademyCourseLayout';
import { useMemberPage } from '../../../lessons/kit/useMemberPage';
import { ContentLocaleContext } from '../../../ui/AcademyText';
import { EmptyState } from '../../../ui/EmptyState';
import { ErrorState } from '../../../ui/ErrorState';
import { BookOpen } from '../../../ui/icons';
import { Loading } from '../../../ui/Loading';
import { GrammarTargetSetup } from './GrammarTargetSetup';
import { readGrammarTarget, writeGrammarTarget } from './grammarTarget';
import { categoriesInOrder, categoryDetail, paneCourse } from './paneCourse';
import { TargetSheet } from './TargetSheet';
import { useGrammarTools } from './useGrammarTools';

/** The learner's library; guests see a preview, whose chapters ask for an account. */
function useCategories(isGuest: boolean) {
  const language = useLearningLanguage();
  const { locale } = useUiLocale();
  const { data, error, isFetching, refetch } = useGrammarTree();
  const categories = useMemo(
    () => (isGuest ? academyPreviewGrammarTree(language, locale) : categoriesInOrder(data ?? [])),
    [isGuest, language, locale, data],
  );
  const isMissing = !isGuest && !data;
  return { categories, refetch, isAwaited: isMissing && isFetching, error: isMissing ? error : null };
}

/** The grammar library as one course towards the chosen target. */
export function AcademyGrammarPane({ bottomPad }: { bottomPad: number }) {
  const { t, locale } = useUiLocale();
  const { navigate } = useNavigation();
  const language = useLearningLanguage();
  const isGuest = useLearner(({ status }) => status === 'guest');
  const openForMembers = useMemberPage();
  const { categories, isAwaited, error, refetch } = useCategories(isGuest);
  const completed = useGrammarProgress().data?.completedChapterIds;
  const [chosen, setChosen] = useState<string | null>(null);
  const [isChoosing, setChoosing] = useState(false);

  const target = categories.find(({ id }) => id === chosen)?.id ?? readGrammarTarget(language, categories);
  const category = categories.find(({ id }) => id === target);
  const { units, chapters, done, current } = useMemo(
    () => paneCourse(category, new Set(completed)),
    [category, completed],
  );
  const open = (id: string | undefined) => {
    const chapter = chapters.find((one) => one.id === id);
    if (chapter) {
      openForMembers(() => navigate('GrammarReader', { chapterId: chapter.id, title: chapter.title }));
    }
  };
  const { due, tools } = useGrammarTools(() => open(current?.id));
  const choose = (id: string) => {
    setChosen(id);
    setChoosing(false);
    if (!isGuest) writeGrammarTarget(language, id);
  };

  if (isAwaited)
    return (
      <View style={styles.page}>
        <Loading label={t('academy.organizeGrammar')} />
      </View>
    );
  // Without a library there is no target to choose.
  if (error)
    return (
      <View style={styles.page}>
        <ErrorState message={error.message} onRetry={() => void refetch()} />
      </View>
    );
  const courses = units.length;
  const total = chapters.length;
  const status = () => {
    if (courses === 0) return t('grammar.emptyCategory');
    if (isGuest) return t('grammar.previewCourses', { count: courses });
    return due > 0
      ? t('grammar.chaptersDue', { chapters: total, due })
      : t('grammar.doneMeta', { courses, done, total });
  };
  const subtitle = () => {
    if (courses === 0) return (category && categoryDetail(category)) || t('grammar.enterThisCategory');
    return isGuest
      ? t('grammar.previewCourses', { count: courses })
      : t('grammar.courseChapterMeta', { courses, chapters: total });
  };
  const unitOf = (chapterId?: string) =>
    units.find((unit) => unit.chapters.some(({ id }) => id === chapterId));
  const action = isGuest ? 'academy.preview' : categories.length > 1 ? 'academy.switch' : 'grammar.setup';

  return (
    <ContentLocaleContext value={locale}>
      <ScrollView
        testID="grammar-pane"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.page, { paddingBottom: bottomPad }]}
      >
        {category ? (
          <AcademyCourseLayout
            // A new target has other units, so the layout begins anew.
            key={category.id}
            pane="grammar"
            courseName={category.name}
            target={{
              label: t('academy.course.currentTarget'),
              title: category.name,
              subtitle: subtitle(),
              actionLabel: t(action),
              disabled: isGuest,
              onPress: () => setChoosing(true),
            }}
            current={
              current && {
                lessonId: current.id,
                number: current.number,
                title: current.title,
                subtitle: current.summary || unitOf(current.id)?.name || status(),
              }
            }
            tools={tools}
            units={units.map((unit) => ({
              id: unit.id,
              title: unit.name,
              lessons: unit.chapters.map(({ id, number, title, summary, done: isDone }) => ({
                id,
                number,
                title,
                subtitle: summary,
                done: isDone,
                locked: false,
              })),
            }))}
            outcome={t('academy.course.grammarOutcome')}
            certificateIcon={BookOpen}
            emptyState={
              courses === 0 && (
                <EmptyState
                  icon={BookOpen}
                  title={t('grammar.emptyCategory')}
                  body={t('grammar.emptyCategoryHint')}
                />
              )
            }
            onOpenLesson={open}
          />
        ) : (
          <GrammarTargetSetup categories={categories} onChoose={choose} />
        )}
      </ScrollView>
      <TargetSheet
        categories={categories}
        selected={target}
        open={isChoosing}
        onChoose={choose}
        onClose={() => setChoosing(false)}
      />
    </ContentLocaleContext>
  );
}

const styles = StyleSheet.create({ page: { padding: 14, gap: 14 } });
