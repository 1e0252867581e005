import { useNavigation } from '@react-navigation/native';
import { useMemo } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { LanguageCode } from '../../../core/language';
import { useLearningLanguage } from '../../../core/learningLanguage';
import type { GrammarChapter } from '../../../core/records/grammar';
import { type GrammarLessonV2, normalizeGrammarLookups } from '../../../courses/grammar/lessonV2';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademySubpageHeader } from '../../../lessons/kit/AcademySubpageHeader';
import { Screen } from '../../../ui/Screen';
import { LookupScope } from '../../../words/lookup/LookupScope';
import { GrammarLessonTeachBody } from '../teach/GrammarLessonTeachBody';
import { difficultyLook } from './difficulty';
import { FavoriteButton } from './FavoriteButton';

interface Props {
  chapter: GrammarChapter & { id: string };
  lesson: GrammarLessonV2;
}

const CARD_BOTTOM = 16;

export function LessonReader({ chapter, lesson }: Props) {
  const { t } = useUiLocale();
  const { navigate } = useNavigation();
  const { bottom } = useSafeAreaInsets();
  const edition = useLearningLanguage();
  const language = (lesson.lang || edition) as LanguageCode;
  const look = difficultyLook(chapter.difficulty);
  const { inlineLookups } = chapter;
  const lookups = useMemo(
    () => (inlineLookups ? normalizeGrammarLookups(inlineLookups) : lesson.inlineLookups),
    [inlineLookups, lesson],
  );
  return (
    // The card of a pressed word lies over the page: below the examples nobody would see it.
    <LookupScope language={language} lookups={lookups} overlay overlayBottom={bottom + CARD_BOTTOM}>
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
          language={language}
          onContinue={() => navigate('GrammarPractice', { chapterId: chapter.id, title: lesson.title })}
        />
      </Screen>
    </LookupScope>
  );
}
