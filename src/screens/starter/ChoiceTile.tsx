import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../i18n/uiLocale';
import { optionName } from '../../lessons/questions/verdict';
import { Check, X } from '../../ui/icons';
import { Tap } from '../../ui/Tap';
import { Text } from '../../ui/Text';
import { useAppTheme } from '../../ui/theme/useAppTheme';

interface Props {
  text: string;
  /** A second line. */
  reading?: string;
  isAnswer: boolean;
  isPicked: boolean;
  /** Something was picked: the options show what was right. */
  isOver: boolean;
  onPick(): void;
}

/** One of the options of a question that takes one answer. */
export function ChoiceTile({ text, reading, isAnswer, isPicked, isOver, onPick }: Props) {
  const { colors, fonts } = useAppTheme();
  const { t } = useUiLocale();
  const name = [text, reading].filter(Boolean).join(' ');
  const look =
    isOver && isAnswer
      ? { fill: colors.greenSoft, line: colors.green, ink: colors.greenInk, Mark: Check }
      : isOver && isPicked
        ? { fill: colors.redSoft, line: colors.red, ink: colors.redInk, Mark: X }
        : { fill: colors.academySurface, line: colors.academyLine, ink: colors.ink, Mark: null };
  return (
    <Tap
      role="radio"
      label={optionName(t, { text: name, isRight: isAnswer, isChosen: isPicked, isAnswered: isOver })}
      on={isPicked}
      disabled={isOver}
      haptic="selection"
      room={0}
      onPress={onPick}
      style={[
        styles.tile,
        { backgroundColor: look.fill, borderColor: look.line },
        isOver && !look.Mark && { opacity: 0.5 },
      ]}
    >
      <View style={styles.texts}>
        <Text style={[styles.text, { color: look.ink, fontFamily: fonts.content }]}>{text}</Text>
        {reading ? <Text style={[styles.reading, { color: look.ink }]}>{reading}</Text> : null}
      </View>
      {look.Mark && <look.Mark size={16} strokeWidth={2.6} color={look.ink} />}
    </Tap>
  );
}

const styles = StyleSheet.create({
  tile: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    borderRadius: 14,
    borderWidth: 1,
    paddingHorizontal: 14,
    paddingVertical: 8,
  },
  texts: { flex: 1, minWidth: 0 },
  text: { fontSize: 18, lineHeight: 24 },
  reading: { fontSize: 12, lineHeight: 16 },
});
