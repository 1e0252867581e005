import { StyleSheet, View } from 'react-native';
import { OptionTap } from '../../lessons/questions/OptionTap';
import { Check, X } from '../../ui/icons';
import { Text } from '../../ui/Text';
import { useAppTheme } from '../../ui/theme/useAppTheme';

interface Props {
  text: string;
  lang?: string;
  /** A second line. */
  reading?: string;
  isAnswer: boolean;
  isPicked: boolean;
  /** Something was picked: the options show what was right. */
  isOver: boolean;
  onPick(): void;
}

/** One of the options of a question that takes one answer. */
export function ChoiceTile({ text, lang, reading, isAnswer, isPicked, isOver, onPick }: Props) {
  const { colors, fonts } = useAppTheme();
  const look =
    isOver && isAnswer
      ? { fill: colors.greenSoft, line: colors.green, ink: colors.greenInk, Mark: Check }
      : isOver && isPicked
        ? { fill: colors.redSoft, line: colors.red, ink: colors.redInk, Mark: X }
        : { fill: colors.academySurface, line: colors.academyLine, ink: colors.ink, Mark: null };
  return (
    <OptionTap
      text={[text, reading].filter(Boolean).join(' ')}
      isRight={isAnswer}
      isChosen={isPicked}
      isAnswered={isOver}
      disabled={isOver}
      onPress={onPick}
      style={[
        { backgroundColor: look.fill, borderColor: look.line },
        isOver && !look.Mark && { opacity: 0.5 },
      ]}
    >
      <View style={styles.texts}>
        <Text lang={lang} style={[styles.text, { color: look.ink, fontFamily: fonts.content }]}>
          {text}
        </Text>
        {reading ? <Text style={[styles.reading, { color: look.ink }]}>{reading}</Text> : null}
      </View>
      {look.Mark && <look.Mark size={16} strokeWidth={2.6} color={look.ink} />}
    </OptionTap>
  );
}

const styles = StyleSheet.create({
  texts: { flex: 1, minWidth: 0 },
  text: { fontSize: 18, lineHeight: 24 },
  reading: { fontSize: 12, lineHeight: 16 },
});
