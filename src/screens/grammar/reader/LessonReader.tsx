import { useNavigation } from '@react-navigation/native';
import type { GrammarChapter } from '../../../core/records/grammar';
import type { GrammarLessonV2 } from '../../../courses/grammar/lessonV2';
import { normalizeGrammarLookups } from '../../../courses/grammar/lessonV2';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademySubpageHeader } from '../../../lessons/kit/AcademySubpageHeader';
import { Screen } from '../../../ui/Screen';
import { GrammarLessonTeachBody } from '../teach/GrammarLessonTeachBody';
import { difficultyLook } from './difficulty';
import { FavoriteButton } from './FavoriteButton';

interface Props {
  chapter: GrammarChapter & { id: string };
  lesson: GrammarLessonV2;
}

export function LessonReader({ chapter, lesson }: Props) {
  const { t } = useUiLocale();
  const { navigate } = useNavigation();
  const look = difficultyLook(chapter.difficulty);
  return (
    <Screen
      header={
        <AcademySubpageHeader
          title={chapter.title}
          subtitle={t('study.explainThenPractice')}
          right={<FavoriteButton chapter={chapter} />}
        />
      }
    >
      <GrammarLessonTeachBody
        lesson={lesson}
        difficultyLabel={look && t(look.label)}
        lookups={
          chapter.inlineLookups ? normalizeGrammarLookups(chapter.inlineLookups) : lesson.inlineLookups
        }
        onContinue={() => navigate('GrammarPractice', { chapterId: chapter.id, title: lesson.title })}
      />
    </Screen>
  );
}
