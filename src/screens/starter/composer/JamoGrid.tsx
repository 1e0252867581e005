import { StyleSheet, View } from 'react-native';
import type { ComposerJamo } from '../../../courses/starter/letters/composerTables';
import { useUiLocale } from '../../../i18n/uiLocale';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

interface Props {
  label: string;
  jamo: readonly ComposerJamo[];
  chosen: number | null;
  columns: number;
  /** The colour of the chosen one. */
  color: string;
  onPick(jamo: ComposerJamo): void;
}

/** The letters that can stand in one place, in rows of equal cells. */
export function JamoGrid({ label, jamo, chosen, columns, color, onPick }: Props) {
  const rows = Array.from({ length: Math.ceil(jamo.length / columns) }, (_, i) =>
    Array.from({ length: columns }, (_, k) => jamo[i * columns + k]),
  );
  return (
    <View role="radiogroup" aria-label={label} style={styles.grid}>
      {rows.map((row) => (
        <View key={row[0]?.c} style={styles.row}>
          {row.map((entry, i) =>
            entry ? (
              <JamoCell key={entry.c} jamo={entry} isOn={entry.i === chosen} color={color} onPick={onPick} />
            ) : (
              // biome-ignore lint/suspicious/noArrayIndexKey: an empty cell is a place
              <View key={i} style={styles.cell} />
            ),
          )}
        </View>
      ))}
    </View>
  );
}

interface CellProps extends Pick<Props, 'color' | 'onPick'> {
  jamo: ComposerJamo;
  isOn: boolean;
}

function JamoCell({ jamo, isOn, color, onPick }: CellProps) {
  const { colors, fonts } = useAppTheme();
  const { t } = useUiLocale();
  const isNone = jamo.c === '—';
  const look = isOn
    ? { backgroundColor: color, borderColor: color }
    : { backgroundColor: colors.academyPaper, borderColor: colors.academyLine };
  const glyph = isNone ? { fontFamily: fonts.uiBold, fontSize: 14 } : { fontFamily: fonts.content };
  return (
    <Tap
      role="radio"
      on={isOn}
      label={isNone ? t('starter.composerNone') : `${jamo.c} ${jamo.r}`.trim()}
      haptic="selection"
      room={0}
      onPress={() => onPick(jamo)}
      style={[styles.cell, styles.filled, look]}
    >
      <Text
        numberOfLines={1}
        adjustsFontSizeToFit
        style={[styles.jamo, glyph, { color: isOn ? colors.onAccent : colors.ink }]}
      >
        {isNone ? t('starter.composerNone') : jamo.c}
      </Text>
      <Text style={[styles.sound, { color: isOn ? colors.onAccent : colors.ink3 }]}>
        {isNone ? '—' : jamo.r || 'ng'}
      </Text>
    </Tap>
  );
}

const styles = StyleSheet.create({
  grid: { gap: 6 },
  row: { flexDirection: 'row', gap: 6 },
  cell: { flex: 1 },
  filled: {
    minHeight: 54,
    borderRadius: 12,
    borderWidth: 0.8,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 4,
  },
  jamo: { fontSize: 20, lineHeight: 27 },
  sound: { fontSize: 11, lineHeight: 15 },
});
