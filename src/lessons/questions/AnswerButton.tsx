import { StyleSheet } from 'react-native';
import { AcademyText } from '../../ui/AcademyText';
import { Circle, CircleCheck, CircleX } from '../../ui/icons';
import { tint } from '../../ui/styleHelpers';
import { useAppTheme } from '../../ui/theme/useAppTheme';
import { TappableLookupText } from '../../words/lookup/TappableLookupText';
import { type OptionProps, OptionTap } from './OptionTap';

interface Props extends OptionProps {
  /** Makes the words of an answered option pressable; what was asked helps to find their sense. */
  lookedUpFor?: string;
  /** Shown beside the right option while it still has to be tapped. */
  invitation?: string;
}

/** One option of a question in a lesson. */
export function AnswerButton({ invitation, lookedUpFor, ...option }: Props) {
  const { text, isRight, isChosen, isAnswered } = option;
  const { colors } = useAppTheme();
  const { Mark, color, ink } =
    isAnswered && isRight
      ? { Mark: CircleCheck, color: colors.olive, ink: colors.oliveInk }
      : isAnswered && isChosen
        ? { Mark: CircleX, color: colors.redInk, ink: colors.redInk }
        : { Mark: Circle, color: colors.blue, ink: colors.ink };
  return (
    <OptionTap
      {...option}
      style={{
        backgroundColor: tint(color, isAnswered ? '1c' : '0f'),
        borderColor: invitation ? color : 'transparent',
        borderWidth: 1.5,
      }}
    >
      <Mark size={19} strokeWidth={2.2} color={color} />
      {lookedUpFor ? (
        <TappableLookupText
          choice
          inheritFont
          text={text}
          contextTranslation={lookedUpFor}
          style={[styles.text, { color: ink }]}
        />
      ) : (
        <AcademyText choice style={[styles.text, { color: ink }]}>
          {text}
        </AcademyText>
      )}
      {invitation && (
        <AcademyText style={[styles.invitation, { color: colors.oliveInk }]}>{invitation}</AcademyText>
      )}
    </OptionTap>
  );
}

const styles = StyleSheet.create({
  invitation: { fontSize: 13, lineHeight: 19, fontWeight: '700' },
  text: { flex: 1, fontSize: 15, lineHeight: 22, fontWeight: '600' },
});
