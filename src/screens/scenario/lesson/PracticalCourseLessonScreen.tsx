import { StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { useQuery } from '@tanstack/react-query';
import { useMemo, useState } from 'react';
import { View } from 'react-native';
import { useAcademyProgressRevision } from '../../../core/academyProgress';
import { useCantoneseContentPreference } from '../../../core/cantonesePreference';
import { haptics } from '../../../core/device/haptics';
import { useLearningLanguage } from '../../../core/learningLanguage';
import { builtInContent } from '../../../core/queries/freshness';
import type { AcademyRoutes } from '../../../core/routes';
import { isKoreanSpeechLocale } from '../../../core/sound/speechLocale';
import {
  contentTypeTitle,
  findLessonOutline,
  findTheme,
  getPracticalCourseCatalog,
  practicalLessonRoute,
} from '../../../courses/scenario/catalog';
import { lessonFromOutline, loadPracticalLesson } from '../../../courses/scenario/lessons';
import { linesOf } from '../../../courses/scenario/lines';
import { completedLessonIds, markPracticalLessonCompleted } from '../../../courses/scenario/progress';
import type {
  LoadedPracticalLesson,
  PracticalCourseCatalog,
  PracticalLessonOutline,
  PracticalTheme,
} from '../../../courses/scenario/records';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademySubpageHeader } from '../../../lessons/kit/AcademySubpageHeader';
import { ContentLocaleContext, useAcademyContent } from '../../../ui/AcademyText';
import { EmptyState } from '../../../ui/EmptyState';
import { usePageName } from '../../../ui/pageName';
import { Screen } from '../../../ui/Screen';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { toast } from '../../../ui/toasts';
import { useGoBack } from '../../../ui/useGoBack';
import { LookupScope } from '../../../words/lookup/LookupScope';
import { PRACTICAL_LESSON_STEPS, STEP_NAMES } from '../steps';
import { CheckPhase } from './CheckPhase';
import { DetailSheet } from './DetailSheet';
import { ExpressPhase } from './ExpressPhase';
import { IntroPhase } from './IntroPhase';
import { lessonPalette } from './lessonPalette';
import { lessonPlace } from './lessonPlace';
import { newSession, practicalLessonRemountKey } from './lessonSession';
import { lessonWords } from './lessonWords';
import type { LessonDetailPick, OpenLesson } from './openLesson';
import { PreparePhase } from './PreparePhase';
import { ResultPhase } from './ResultPhase';
import { StepHeader } from './StepHeader';
import { UnderstandPhase } from './UnderstandPhase';
import { useClosingGlosses } from './useClosingGlosses';
import { useLessonAudio } from './useLessonAudio';

/** One lesson of a scenario course. */
export function PracticalCourseLessonScreen() {
  const {
    themeId = '',
    lessonId = '',
    title,
  } = (useRoute().params ?? {}) as NonNullable<AcademyRoutes['PracticalCourseLesson']>;
  const { t, locale } = useUiLocale();
  const language = useLearningLanguage();
  const catalog = getPracticalCourseCatalog(language, locale);
  const theme = findTheme(catalog, themeId);
  const outline = theme && findLessonOutline(theme, lessonId);
  if (!catalog || !theme || !outline) {
    return (
      <Screen
        headerVariant="transparent"
        header={<AcademySubpageHeader title={title || t('scenario.course')} />}
      >
        <EmptyState title={t('scenario.lessonMissing')} body={t('scenario.lessonMissingBody')} />
      </Screen>
    );
  }
  return (
    <ContentLocaleContext value={locale}>
      {/* The next lesson opens on this page, and begins anew. */}
      <PracticalCourseLessonBody
        key={practicalLessonRemountKey(themeId, lessonId)}
        catalog={catalog}
        theme={theme}
        outline={outline}
      />
    </ContentLocaleContext>
  );
}

/** The file of a lesson. While another interface language is fetched, it stays in the former one. */
function useLessonFile(language: string, lessonId: string) {
  const { locale } = useUiLocale();
  const { script, dialect } = useCantoneseContentPreference();
  return useQuery({
    queryKey: ['scenario-lesson', language, lessonId, locale, script, dialect],
    queryFn: () => loadPracticalLesson(language, lessonId, locale),
    placeholderData: (former: LoadedPracticalLesson | undefined) => former,
    ...builtInContent,
  });
}

interface RunProps {
  catalog: PracticalCourseCatalog;
  theme: PracticalTheme;
  outline: PracticalLessonOutline;
}

function PracticalCourseLessonBody({ catalog, theme, outline }: RunProps) {
  const { t } = useUiLocale();
  const { colors, isDark } = useAppTheme();
  const language = useLearningLanguage();
  const navigation = useNavigation();
  const close = useGoBack();
  const file = useLessonFile(language, outline.id);
  const [session, setSession] = useState(newSession);
  const [pick, setPick] = useState<LessonDetailPick | null>(null);
  const { playLessonAudio, playingId } = useLessonAudio(language, session.phase);
  const words = useMemo(() => lessonWords(language, file.data), [language, file.data]);
  const { lookups, knownTerms } = words;
  const palette = useMemo(() => lessonPalette(colors, isDark), [colors, isDark]);
  useAcademyProgressRevision();

  const { phase } = session;
  const step = PRACTICAL_LESSON_STEPS.find((each) => each === phase);
  const title = useAcademyContent()(outline.title);
  usePageName(step ? `${t(STEP_NAMES[step].name)} · ${title}` : title);
  const lesson = file.data ?? lessonFromOutline(theme, outline, catalog.contentLocale);
  const closing = phase === 'result' ? lesson.scenarioVariants[0]?.targetPrompt : undefined;
  const closingGlosses = useClosingGlosses(closing, language, words);
  const typeLabel = contentTypeTitle(outline.contentType, t);
  const open: OpenLesson = {
    language,
    lesson,
    theme,
    place: lessonPlace(catalog, theme, outline.id),
    typeLabel,
    lines: linesOf(lesson, typeLabel),
    glosses: [...words.glosses, ...closingGlosses],
    palette,
    session,
    change: (changes) => {
      if (changes.phase && changes.phase !== phase) haptics.selection();
      setSession((former) => ({ ...former, ...changes }));
    },
    playLessonAudio,
    playingId,
    explain: setPick,
  };
  /** If the device could not store it, the lesson is not shown as done. */
  const finish = () => {
    if (!markPracticalLessonCompleted(theme, lesson.id)) {
      toast.error(t('profile.saveFailed'));
      return;
    }
    haptics.success();
    setSession((former) => ({ ...former, phase: 'result' }));
  };
  const startNextLesson = () => {
    const { next } = open.place;
    if (!next) return close();
    const { screen, params } = practicalLessonRoute(theme, next.id);
    navigation.dispatch(StackActions.replace(screen, params));
  };

  return (
    <View style={{ flex: 1, backgroundColor: palette.bg }}>
      <LookupScope
        // Each phase begins without the card of a pressed word.
        key={phase}
        docked
        language={language}
        lookups={lookups}
        knownTerms={knownTerms}
        onPlayToken={
          isKoreanSpeechLocale(language) ? (token, wanted) => playLessonAudio(token, { wanted }) : undefined
        }
      >
        {phase !== 'intro' && phase !== 'result' && <StepHeader open={open} step={phase} onClose={close} />}
        {phase === 'intro' && (
          <IntroPhase
            open={open}
            isDone={completedLessonIds(theme).has(lesson.id)}
            isLoaded={file.data !== undefined}
            onRetry={file.isError && !file.isFetching ? () => void file.refetch() : undefined}
            onClose={close}
          />
        )}
        {phase === 'prepare' && <PreparePhase open={open} />}
        {phase === 'understand' && <UnderstandPhase open={open} />}
        {phase === 'express' && (
          <ExpressPhase
            open={open}
            onDone={() => (lesson.questions.length > 0 ? open.change({ phase: 'check' }) : finish())}
          />
        )}
        {phase === 'check' && <CheckPhase open={open} onDone={finish} />}
        {phase === 'result' && <ResultPhase open={open} onNext={startNextLesson} onClose={close} />}
      </LookupScope>
      <DetailSheet open={open} pick={pick} knownTerms={knownTerms} onClose={() => setPick(null)} />
    </View>
  );
}
