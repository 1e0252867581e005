import { useRoute } from '@react-navigation/native';
import { type ReactNode, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLearningLanguage } from '../../../core/learningLanguage';
import type { AcademyRoutes } from '../../../core/routes';
import type { LetterLesson, StarterContent } from '../../../courses/starter/letters/letterRecords';
import { markLessonDone } from '../../../courses/starter/progress';
import { useUiLocale } from '../../../i18n/uiLocale';
import { letterExampleLookups } from '../../../lessons/lessonLookups';
import { CourseRunnerShell } from '../../../lessons/runner/CourseRunnerShell';
import { ContentLocaleContext } from '../../../ui/AcademyText';
import { Button } from '../../../ui/Button';
import { EmptyState } from '../../../ui/EmptyState';
import { useIsLowWindow, useIsSideways } from '../../../ui/FullPage';
import { SectionTitle } from '../../../ui/SectionTitle';
import { SegmentedTabs } from '../../../ui/SegmentedTabs';
import { toast } from '../../../ui/toasts';
import { useGoBack } from '../../../ui/useGoBack';
import { supportsContextualLookup } from '../../../words/lookup/answers/useLookupPresentation';
import { LookupScope } from '../../../words/lookup/LookupScope';
import { StarterSubpage } from '../StarterSubpage';
import { useStarterContent } from '../useStarterContent';
import { GroupQuiz } from './GroupQuiz';
import { LetterReading } from './LetterReading';
import { LetterWriting } from './LetterWriting';
import {
  LETTER_PHASES,
  type LetterPhase,
  nextPlace,
  previousPlace,
  stepNumber,
  stepsOf,
} from './letterSteps';

/** One group of letters: each is read, written and asked for. */
export function StarterLetterLessonScreen() {
  const { lessonId, title, letterMain } = useRoute().params as AcademyRoutes['StarterLesson'];
  const { t } = useUiLocale();
  const content = useStarterContent();
  const lesson = content?.lessons.find(({ id }) => id === lessonId);
  if (!content || !lesson) {
    return (
      <StarterSubpage title={title ?? t('starter.letterLesson')}>
        <EmptyState title={t('starter.notFound')} />
      </StarterSubpage>
    );
  }
  return <Lesson content={content} lesson={lesson} firstLetter={letterMain} />;
}

interface LessonProps {
  content: StarterContent;
  lesson: LetterLesson;
  firstLetter?: string;
}

function Lesson({ content, lesson, firstLetter }: LessonProps) {
  const { locale, t } = useUiLocale();
  const language = useLearningLanguage();
  const leave = useGoBack();
  const isLow = useIsLowWindow();
  const isSideways = useIsSideways();
  const { letters } = lesson;
  const [place, setPlace] = useState(() => {
    const letter = letters.findIndex(({ main }) => main === firstLetter);
    return { letter: Math.max(0, letter), phase: 'read' as LetterPhase };
  });
  const letter = letters[place.letter];
  const pool = useMemo(() => content.allLetters.map(({ r }) => r), [content]);
  const next = nextPlace(place, letters.length);
  const previous = previousPlace(place);
  if (!letter) return null;

  function goNextStep(): void {
    if (next) setPlace(next);
    else if (markLessonDone(language, lesson.id).has(lesson.id)) leave();
    else toast.error(t('profile.saveFailed'));
  }
  const goPreviousStep = () => (previous ? setPlace(previous) : leave());
  const forward = {
    read: t('starter.startWrite'),
    write: t('starter.enterQuiz'),
    quiz: t(next ? 'starter.nextLetter' : 'starter.finishLesson'),
  }[place.phase];
  const phaseNames = {
    read: t('starter.phaseRead'),
    write: t('starter.phaseWrite'),
    quiz: t('starter.phaseQuiz'),
  };

  const phases = (
    <SegmentedTabs
      tabs={LETTER_PHASES.map((key) => ({ key, label: phaseNames[key] }))}
      active={place.phase}
      onChange={(phase) => setPlace({ ...place, phase })}
    />
  );

  return (
    <ContentLocaleContext value={locale}>
      <WithLookups language={content.ttsLang} examples={letter.examples}>
        <CourseRunnerShell
          eyebrow={content.letterStageTitle}
          title={`${lesson.title} · ${letter.main}`}
          stepIndex={stepNumber(place)}
          stepCount={stepsOf(letters.length)}
          counter={`${place.letter + 1}/${letters.length}`}
          onClose={leave}
          actions={isSideways && phases}
          footer={
            <View style={styles.footer}>
              <Button
                tone="ghost"
                label={t(previous ? 'common.previous' : 'starter.exit')}
                onPress={goPreviousStep}
              />
              <View style={styles.forward}>
                <Button label={forward} onPress={goNextStep} />
              </View>
            </View>
          }
        >
          {!isSideways && phases}
          {place.phase === 'read' && (
            <LetterReading
              content={content}
              letters={letters}
              letter={letter}
              onChoose={(chosen) => setPlace({ letter: chosen, phase: 'read' })}
            />
          )}
          {place.phase === 'write' && (
            <>
              {!isLow && <SectionTitle label={t('starter.handwriting')} />}
              <LetterWriting key={letter.main} letter={letter} language={content.recognizeLang} />
            </>
          )}
          {place.phase === 'quiz' && (
            <>
              {!isLow && <SectionTitle label={t('starter.selfCheck')} />}
              <GroupQuiz key={letter.main} letters={letters} pool={pool} />
            </>
          )}
        </CourseRunnerShell>
      </WithLookups>
    </ContentLocaleContext>
  );
}

interface LookupProps {
  language: string;
  examples?: Parameters<typeof letterExampleLookups>[0];
  children: ReactNode;
}

/** Over the buttons at the foot of the page. */
const CARD_BOTTOM = 88;

/** Lets the example words be looked up, where the language has words that are. */
function WithLookups({ language, examples, children }: LookupProps) {
  const lookups = useMemo(() => letterExampleLookups(examples ?? []), [examples]);
  const edition = useLearningLanguage();
  if (!supportsContextualLookup(language)) return children;
  return (
    <LookupScope language={edition} lookups={lookups} overlay overlayBottom={CARD_BOTTOM}>
      {children}
    </LookupScope>
  );
}

const styles = StyleSheet.create({
  footer: { flexDirection: 'row', gap: 10 },
  forward: { flex: 1 },
});
