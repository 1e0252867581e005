import { useState } from 'react';
import { packProgress, packWordId } from '../../../courses/starter/letters/packProgress';
import { useUiLocale } from '../../../i18n/uiLocale';
import { ErrorState } from '../../../ui/ErrorState';
import { Grid } from '../../../ui/Grid';
import { Loading } from '../../../ui/Loading';
import { useBackKey } from '../../../ui/layers/useBackKey';
import { useCourseLesson } from '../lesson/useCourseLesson';
import { StarterSubpage } from '../StarterSubpage';
import { useStarterContent, useStarterDone } from '../useStarterContent';
import { useStarterCourse } from '../useStarterCourse';
import { PackCard } from './PackCard';
import { type PackMode, PackWords, type PackWordsProps } from './PackWords';
import { packsOfLessons, packsOfThemes, type WordPack } from './wordPacks';

/** The first words, by theme. */
export function StarterVocabularyScreen() {
  const { t } = useUiLocale();
  const content = useStarterContent();
  const course = useStarterCourse();
  if (content) return <Packs packs={packsOfThemes(content)} ttsLang={content.ttsLang} />;
  if (course) return <Packs packs={packsOfLessons(course)} ttsLang={course.ttsLang} />;
  return <StarterSubpage title={t('starter.basicVocab')} />;
}

function Packs({ packs, ttsLang }: { packs: WordPack[]; ttsLang: string }) {
  const { t } = useUiLocale();
  const done = useStarterDone('vocab');
  const [openId, setOpenId] = useState('');
  // Kept here, so that the next theme opens in the same one.
  const [mode, setMode] = useState<PackMode>('read');
  const open = packs.find(({ id }) => id === openId);
  const close = () => setOpenId('');
  // The back key first returns to the themes.
  useBackKey(() => {
    close();
    return true;
  }, open !== undefined);
  const all = packs.flatMap(({ wordIds }) => wordIds);
  const shown = open && { title: open.title, done, ttsLang, mode, onMode: setMode, onClose: close };
  return (
    <StarterSubpage
      title={t('starter.basicVocab')}
      meta={t('starter.themePacks', { done: packProgress(all, done).learned, total: all.length })}
      onBack={shown && close}
    >
      {shown ? (
        open.words ? (
          <PackWords {...shown} words={open.words} />
        ) : (
          <LessonWords {...shown} lessonId={open.id} />
        )
      ) : (
        <Grid columns={2}>
          {packs.map((pack, i) => (
            <PackCard
              key={pack.id}
              pack={pack}
              tone={i % 2 === 0 ? 'starter' : 'exam'}
              {...packProgress(pack.wordIds, done)}
              onPress={() => setOpenId(pack.id)}
            />
          ))}
        </Grid>
      )}
    </StarterSubpage>
  );
}

/** The words of a lesson, which come with it. */
function LessonWords({ lessonId, ...props }: Omit<PackWordsProps, 'words'> & { lessonId: string }) {
  const { data, isError, isFetching, refetch } = useCourseLesson(lessonId);
  if (!data) return isError && !isFetching ? <ErrorState onRetry={() => void refetch()} /> : <Loading />;
  const words = data.lesson.studyItems.map(({ keyFront, front, reading, meaning, speakText }) => ({
    id: packWordId(lessonId, keyFront),
    text: front,
    roman: reading === front ? undefined : reading,
    meaning,
    speakText,
  }));
  return <PackWords {...props} words={words} />;
}
