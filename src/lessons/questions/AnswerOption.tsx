import { StyleSheet } from 'react-native';
import { useUiLocale } from '../../i18n/uiLocale';
import { AcademyText } from '../../ui/AcademyText';
import { Circle, CircleCheck, CircleX } from '../../ui/icons';
import { tint } from '../../ui/styleHelpers';
import { Tap, type TapProps } from '../../ui/Tap';
import { useAppTheme } from '../../ui/theme/useAppTheme';
import { TappableLookupText } from '../../words/lookup/TappableLookupText';
import { optionName } from './verdict';

interface Props extends Pick<TapProps, 'role' | 'hint' | 'on' | 'disabled' | 'onPress'> {
  text: string;
  isRight: boolean;
  isChosen: boolean;
  /** Something was chosen: the options show what was right. */
  isAnswered: boolean;
  /** Makes the words of an answered option pressable; what was asked helps to find their sense. */
  lookedUpFor?: string;
  /** Shown beside the right option while it still has to be tapped. */
  invitation?: string;
}

/** One option of a question in a lesson. */
export function AnswerOption({ invitation, lookedUpFor, ...props }: Props) {
  const { text, isRight, isChosen, isAnswered, ...tap } = props;
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const { Mark, color } =
    isAnswered && isRight
      ? { Mark: CircleCheck, color: colors.olive }
      : isAnswered && isChosen
        ? { Mark: CircleX, color: colors.redInk }
        : { Mark: Circle, color: colors.blue };
  return (
    <Tap
      {...tap}
      // Before the answer, the text itself is the label, and is read in its own language.
      label={isAnswered ? optionName(t, props) : undefined}
      haptic="selection"
      style={[
        styles.option,
        {
          backgroundColor: tint(color, isAnswered ? '1c' : '0f'),
          borderColor: invitation ? color : 'transparent',
        },
      ]}
    >
      <Mark size={19} strokeWidth={2.2} color={color} />
      {lookedUpFor ? (
        <TappableLookupText
          choice
          inheritFont
          text={text}
          contextTranslation={lookedUpFor}
          style={[styles.text, { color: colors.ink }]}
        />
      ) : (
        <AcademyText choice style={[styles.text, { color: colors.ink }]}>
          {text}
        </AcademyText>
      )}
      {invitation && (
        <AcademyText style={[styles.invitation, { color: colors.oliveInk }]}>{invitation}</AcademyText>
      )}
    </Tap>
  );
}

const styles = StyleSheet.create({
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 48,
    paddingHorizontal: 12,
    paddingVertical: 9,
    borderRadius: 14,
    borderWidth: 1.5,
  },
  invitation: { fontSize: 13, lineHeight: 19, fontWeight: '700' },
  text: { flex: 1, fontSize: 15, lineHeight: 22, fontWeight: '600' },
});
