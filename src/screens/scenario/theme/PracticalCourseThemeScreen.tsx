import { StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { useLearningLanguage } from '../../../core/learningLanguage';
import type { AcademyRoutes } from '../../../core/routes';
import {
  findTheme,
  isThemeLearnable,
  lessonsOfTheme,
  practicalLessonRoute,
  themeLessonCount,
} from '../../../courses/scenario/catalog';
import { completedLessonIds } from '../../../courses/scenario/progress';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademySubpageHeader } from '../../../lessons/kit/AcademySubpageHeader';
import { ScenarioArtwork } from '../../../lessons/kit/ScenarioArtwork';
import { ContentLocaleContext } from '../../../ui/AcademyText';
import { EmptyState } from '../../../ui/EmptyState';
import { Screen } from '../../../ui/Screen';
import { usePracticalCourseProgress } from '../usePracticalCourseProgress';
import { ThemeHero } from './ThemeHero';
import { ThemeStage } from './ThemeStage';

/** One theme with all its lessons. */
export function PracticalCourseThemeScreen() {
  const { themeId = '', title } = (useRoute().params ?? {}) as NonNullable<AcademyRoutes['PracticalCourse']>;
  const { t, locale } = useUiLocale();
  const navigation = useNavigation();
  const { catalog, completedByTheme } = usePracticalCourseProgress(useLearningLanguage());
  const theme = findTheme(catalog, themeId);
  if (!theme) {
    return (
      <Screen
        headerVariant="transparent"
        header={<AcademySubpageHeader title={title || t('scenario.course')} />}
      >
        <EmptyState title={t('scenario.themeMissing')} body={t('scenario.themeMissingBody')} />
      </Screen>
    );
  }
  const done = completedLessonIds(theme);
  const next = isThemeLearnable(theme) ? lessonsOfTheme(theme).find(({ id }) => !done.has(id)) : undefined;
  const count = completedByTheme[theme.id] ?? 0;
  const meta = t('scenario.lessonsDone', { done: count, total: themeLessonCount(theme) });
  const open = (lessonId: string) => {
    const { screen, params } = practicalLessonRoute(theme, lessonId);
    navigation.dispatch(StackActions.push(screen, params));
  };
  return (
    <ContentLocaleContext value={locale}>
      <Screen headerVariant="transparent" header={<AcademySubpageHeader title={theme.title} meta={meta} />}>
        <ScenarioArtwork themeId={theme.id} />
        <ThemeHero theme={theme} done={count} />
        {theme.stages.map((stage) => (
          <ThemeStage key={stage.id} stage={stage} done={done} nextId={next?.id} onOpen={open} />
        ))}
      </Screen>
    </ContentLocaleContext>
  );
}
