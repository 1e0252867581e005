import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ThaiPilotQuestion } from '../../../courses/thaiPilot/pilot';
import { useUiLocale } from '../../../i18n/uiLocale';
import { LessonCard } from '../../../lessons/kit/LessonCard';
import { OptionTap } from '../../../lessons/questions/OptionTap';
import { SpokenVerdict } from '../../../lessons/questions/SpokenVerdict';
import { AcademyText } from '../../../ui/AcademyText';
import { Button } from '../../../ui/Button';
import { tint } from '../../../ui/styleHelpers';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { AudioButton } from './AudioButton';
import type { PilotPlayback } from './usePilotPlayback';

interface Props {
  question: ThaiPilotQuestion;
  number: number;
  /** What the learner has submitted. It stays until they start again. */
  submitted?: string;
  onSubmit(option: string): void;
  onPlay: PilotPlayback['play'];
}

/** A question that is answered once. */
export function QuestionCard({ question, number, submitted, onSubmit, onPlay }: Props) {
  const { category, prompt, audio, options, answerID, explanation } = question;
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const [selected, setSelected] = useState(submitted);
  const chosen = submitted ?? selected;
  const isRight = submitted === answerID;

  const lookOf = (option: string) => {
    if (submitted === undefined) {
      return option === chosen ? { color: colors.accent, fill: tint(colors.accent, '1a') } : {};
    }
    if (option === answerID) return { color: colors.green, note: t('thaiPilot.rightAnswer') };
    return option === submitted ? { color: colors.red, note: t('thaiPilot.yourAnswer') } : {};
  };
  return (
    <LessonCard>
      <AcademyText style={[styles.category, { color: colors.ink3 }]}>
        {[number, category].join('. ')}
      </AcademyText>
      <AcademyText style={[styles.prompt, { color: colors.ink }]}>{prompt}</AcademyText>
      {audio && <AudioButton audio={audio} onPlay={onPlay} />}
      <View role="radiogroup" aria-label={prompt} style={styles.options}>
        {options.map(({ id, text }) => {
          const { color = colors.academyLine, fill, note } = lookOf(id);
          return (
            <OptionTap
              key={id}
              text={text}
              isRight={id === answerID}
              isChosen={id === chosen}
              isAnswered={submitted !== undefined}
              disabled={submitted !== undefined}
              onPress={() => setSelected(id)}
              style={{ borderColor: color, backgroundColor: fill, borderWidth: 1.5 }}
            >
              <AcademyText choice style={[styles.text, { flex: 1, color: colors.ink }]}>
                {text}
              </AcademyText>
              {note && <Text style={[styles.note, { color: colors.ink2 }]}>{note}</Text>}
            </OptionTap>
          );
        })}
      </View>
      {submitted === undefined && (
        <Button
          label={t('thaiPilot.submit')}
          disabled={selected === undefined}
          onPress={() => selected !== undefined && onSubmit(selected)}
        />
      )}
      <SpokenVerdict answer={submitted} style={styles.feedback}>
        {submitted !== undefined && (
          <>
            <Text style={[styles.result, { color: isRight ? colors.greenInk : colors.redInk }]}>
              {t(isRight ? 'thaiPilot.right' : 'thaiPilot.wrong')}
            </Text>
            <AcademyText style={[styles.text, { color: colors.ink2 }]}>{explanation}</AcademyText>
          </>
        )}
      </SpokenVerdict>
    </LessonCard>
  );
}

const styles = StyleSheet.create({
  category: { fontSize: 12, lineHeight: 17, fontWeight: '700' },
  prompt: { fontSize: 16, lineHeight: 24, fontWeight: '800' },
  options: { gap: 8 },
  text: { fontSize: 15, lineHeight: 23 },
  note: { fontSize: 12, lineHeight: 17, fontWeight: '700' },
  feedback: { gap: 2 },
  result: { fontSize: 14, lineHeight: 21, fontWeight: '800' },
});
