import { useNavigation } from '@react-navigation/native';
import { useMemo } from 'react';
import { View } from 'react-native';
import { useLearningLanguage } from '../../core/learningLanguage';
import { findTheme, practicalLessonRoute } from '../../courses/scenario/catalog';
import { scenarioGatePassRatio } from '../../courses/scenario/gates';
import { useUiLocale } from '../../i18n/uiLocale';
import { ContentLocaleContext } from '../../ui/AcademyText';
import { brandLogoSource } from '../../ui/BrandSeal';
import { EmptyState } from '../../ui/EmptyState';
import { ScenarioRoute } from './route/ScenarioRoute';
import { stationsOf } from './stations';
import { usePassedScenarioGates } from './usePassedScenarioGates';
import { usePracticalCourseProgress } from './usePracticalCourseProgress';

interface Props {
  bottomPad: number;
  scrollEnabled?: boolean;
}

/** The scenarios of the learning language. Their outline has to be loaded before. */
export function ScenarioPane({ bottomPad, scrollEnabled }: Props) {
  const language = useLearningLanguage();
  const { locale, t } = useUiLocale();
  const { navigate } = useNavigation();
  const progress = usePracticalCourseProgress(language);
  const passed = usePassedScenarioGates(language);
  const stations = useMemo(() => stationsOf(progress, passed, t), [progress, passed, t]);

  if (stations.length === 0) {
    return (
      <View style={{ flex: 1, justifyContent: 'center', padding: 16, paddingBottom: bottomPad }}>
        <EmptyState title={t('scenario.catalogFailed')} body={t('scenario.catalogFailedBody')} />
      </View>
    );
  }
  const openLesson = (themeId: string, lessonId: string) => {
    const theme = findTheme(progress.catalog, themeId);
    // In Spanish the lessons are the academy's, even if a scenario has the same id.
    if (language === 'es') navigate('SpanishAcademyLesson', { section: 'scenario', lessonId, step: 0 });
    else if (theme) navigate('PracticalCourseLesson', practicalLessonRoute(theme, lessonId).params);
  };
  return (
    <ContentLocaleContext value={locale}>
      <ScenarioRoute
        stations={stations}
        passPercent={Math.round(scenarioGatePassRatio(language) * 100)}
        brandImage={brandLogoSource()}
        bottomPad={bottomPad}
        scrollEnabled={scrollEnabled}
        onOpenLesson={openLesson}
        onOpenGate={(stationId) => {
          const index = stations.findIndex(({ id }) => id === stationId);
          navigate('ScenarioGate', {
            language,
            stationId,
            stationIndex: index + 1,
            title: stations[index]?.gate?.title,
          });
        }}
      />
    </ContentLocaleContext>
  );
}
