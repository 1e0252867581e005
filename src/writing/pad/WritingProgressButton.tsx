import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../i18n/uiLocale';
import { Check, Pen } from '../../ui/icons';
import { Spinner } from '../../ui/Spinner';
import { tint } from '../../ui/styleHelpers';
import { Tap } from '../../ui/Tap';
import { Text } from '../../ui/Text';
import { hairline } from '../../ui/theme/scales';
import { useAppTheme } from '../../ui/theme/useAppTheme';

interface Props {
  done: number;
  total: number;
  recognizing: boolean;
  completed: boolean;
  /** Reads the ink at once. */
  onPress?(): void;
  /** A bar a character in place of the pill. */
  dots?: boolean;
}

/** Counts the written characters, and lets the learner have the ink read without waiting. */
export function WritingProgressButton(props: Props) {
  const { done, total, recognizing, completed, onPress, dots = false } = props;
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const pressable = onPress !== undefined && !completed && !recognizing;
  const count = `${done}/${total}`;
  const spoken = recognizing ? t('study.recognizing') : pressable ? t('study.recognizeWriting') : '';
  const label = spoken ? `${spoken} ${count}` : count;
  const color = completed ? colors.green : recognizing ? colors.ink3 : colors.ink2;

  const face =
    dots && total > 0 ? (
      <Dots {...props} color={color} />
    ) : (
      <View
        style={[
          styles.pill,
          pressable && [styles.button, { borderColor: colors.line }],
          completed && { backgroundColor: tint(colors.green) },
        ]}
      >
        <PillSign
          recognizing={recognizing}
          checked={pressable || completed}
          large={pressable}
          color={color}
        />
        <Count color={color} text={count} />
      </View>
    );

  if (!pressable) {
    return (
      <View accessible role="img" aria-label={label}>
        {face}
      </View>
    );
  }
  return (
    <Tap label={label} room={8} onPress={onPress} pressedStyle={{ opacity: 0.82 }}>
      {face}
    </Tap>
  );
}

const Count = ({ color, text }: { color: string; text: string }) => (
  <Text style={[styles.count, { color }]}>{text}</Text>
);

interface SignProps {
  recognizing: boolean;
  checked: boolean;
  large: boolean;
  color: string;
}

function PillSign({ recognizing, checked, large, color }: SignProps) {
  if (recognizing) return <Spinner silent size={12} color={color} />;
  return checked ? <Check size={large ? 15 : 12} color={color} /> : <Pen size={12} color={color} />;
}

function Dots({ done, total, recognizing, completed, color }: Props & { color: string }) {
  const { colors } = useAppTheme();
  const shown = completed ? total : done;
  return (
    <View style={styles.dots}>
      {recognizing ? (
        <Spinner silent size={12} color={color} />
      ) : (
        <View style={styles.bars}>
          {Array.from({ length: Math.min(total, 8) }, (_, i) => (
            <View
              // biome-ignore lint/suspicious/noArrayIndexKey: a bar is its place.
              key={i}
              style={[styles.bar, { backgroundColor: i < shown ? colors.accent : tint(colors.accent, '33') }]}
            />
          ))}
        </View>
      )}
      <Count color={color} text={`${shown} / ${total}`} />
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    height: 24,
    borderRadius: 15,
    paddingHorizontal: 9,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
  },
  button: { height: 30, borderWidth: hairline },
  count: { fontSize: 12, fontWeight: '600', fontVariant: ['tabular-nums'] },
  dots: { height: 24, flexDirection: 'row', alignItems: 'center', gap: 7 },
  bars: { flexDirection: 'row', gap: 3 },
  bar: { width: 9, height: 4, borderRadius: 2 },
});
