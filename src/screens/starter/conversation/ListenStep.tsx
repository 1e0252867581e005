import { useUiLocale } from '../../../i18n/uiLocale';
import { useItemSound } from '../../../lessons/speech/useItemSound';
import { AcademyText } from '../../../ui/AcademyText';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import type { StepProps } from './AdvancedRunner';
import { ListeningQuestionCard } from './ListeningQuestionCard';

export function ListenStep({ lesson, course, conversation }: StepProps) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const sound = useItemSound(course.ttsLang);
  return (
    <>
      <AcademyText style={{ fontSize: 13, lineHeight: 19, color: colors.ink3 }}>
        {t('adv.listenHint')}
      </AcademyText>
      {conversation.questions.map((question, i) => (
        <ListeningQuestionCard
          key={question.id}
          question={question}
          number={i + 1}
          glossary={course.lang === 'kr' ? lesson.wordGlossary : []}
          selection={conversation.run.listenSelections[question.id]}
          isUnheard={conversation.unheard.has(question.id)}
          ttsLang={course.ttsLang}
          onPlay={(isWanted) => sound.play(question.spoken, { wanted: isWanted })}
          onSelect={(option) => conversation.choose(question.id, option)}
          onHeard={(isHeard) => conversation.setHeard(question.id, isHeard)}
        />
      ))}
    </>
  );
}
