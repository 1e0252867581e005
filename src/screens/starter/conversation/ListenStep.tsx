import { Fragment } from 'react';
import { useUiLocale } from '../../../i18n/uiLocale';
import { useItemSound } from '../../../lessons/speech/useItemSound';
import { wordsIn } from '../../../lessons/wordsIn';
import { AcademyText } from '../../../ui/AcademyText';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import type { StepProps } from './AdvancedRunner';
import { ListeningQuestionCard } from './ListeningQuestionCard';
import { WordGlossaryCard } from './WordGlossaryCard';

export function ListenStep({ lesson, course, conversation }: StepProps) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const sound = useItemSound(course.ttsLang);
  const byEar = conversation.questions.filter(({ prompt }) => prompt === undefined);
  return (
    <>
      <AcademyText style={{ fontSize: 13, lineHeight: 19, color: colors.ink3 }}>
        {t('adv.listenHint')}
      </AcademyText>
      {conversation.questions.map((question, i) => (
        <Fragment key={question.id}>
          {course.lang === 'kr' && question === byEar[0] && (
            // The words of all options: those of the right one alone would give it away.
            <WordGlossaryCard
              title={t('adv.header.wordsInLine')}
              subtitle={t('adv.header.wordsInLineSub')}
              words={wordsIn(
                byEar.flatMap(({ options }) => options),
                lesson.wordGlossary,
              )}
              ttsLang={course.ttsLang}
            />
          )}
          <ListeningQuestionCard
            question={question}
            number={i + 1}
            selection={conversation.run.listenSelections[question.id]}
            isUnheard={conversation.unheard.has(question.id)}
            ttsLang={course.ttsLang}
            onPlay={(isWanted) => sound.play(question.spoken, { wanted: isWanted })}
            onSelect={(option) => conversation.choose(question.id, option)}
            onHeard={(isHeard) => conversation.setHeard(question.id, isHeard)}
          />
        </Fragment>
      ))}
    </>
  );
}
