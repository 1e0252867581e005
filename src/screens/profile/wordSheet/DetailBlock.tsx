import { StyleSheet, View } from 'react-native';
import { getLearningLanguage } from '../../../core/learningLanguage';
import type { Icon } from '../../../ui/icons';
import { useSheetColors } from '../../../ui/sheet/sheetPalette';
import { listMetrics } from '../../../ui/styleHelpers';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import type { DetailLine, DetailLines } from './detailLines';

interface Props {
  lines: DetailLines;
  /** Shown beside the lines, to make the block stand out. */
  sign?: Icon;
}

/** One thing that is known about a word. */
export function DetailBlock({ lines, sign: Sign }: Props) {
  const { colors, isDark } = useAppTheme();
  const { trackOff } = useSheetColors();
  const plain = isDark ? trackOff : colors.surface;
  return (
    <View style={[styles.block, { backgroundColor: Sign ? colors.highlight : plain }]}>
      {Sign && (
        <View style={styles.sign}>
          <Sign color={colors.amberInk} size={14} strokeWidth={2.2} />
        </View>
      )}
      <View style={styles.lines}>
        {lines.map((line, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a line has no identity beyond its place
          <Line key={place} line={line} />
        ))}
      </View>
    </View>
  );
}

function Line({ line }: { line: DetailLine }) {
  const { kind, text = '', pills = [], beside, after, note } = line;
  const { colors, fonts } = useAppTheme();
  const lead = [styles.lead, { fontFamily: fonts.content, color: colors.ink }];
  if (kind === 'pills') {
    return (
      <View style={styles.row}>
        {beside ? (
          <Text lang={getLearningLanguage()} style={lead}>
            {beside}
          </Text>
        ) : null}
        {pills.map((pill) => (
          <MiniPill key={pill} label={pill} />
        ))}
        {after ? (
          <Text lang={getLearningLanguage()} style={lead}>
            {after}
          </Text>
        ) : null}
      </View>
    );
  }
  if (kind === 'headword') {
    return (
      <View style={[styles.row, styles.headword]}>
        <Text lang={getLearningLanguage()} style={[lead, styles.large]}>
          {text}
        </Text>
        {beside ? <Text style={[styles.body, { color: colors.ink3 }]}>{beside}</Text> : null}
      </View>
    );
  }
  if (kind === 'word') {
    return (
      <View style={styles.row}>
        <Text lang={getLearningLanguage()} style={[styles.body, { color: colors.ink }]}>
          {text}
        </Text>
        {beside ? <Text style={[styles.faint, { color: colors.ink3 }]}>{beside}</Text> : null}
        {note ? <Text style={[styles.faint, styles.note, { color: colors.ink2 }]}>{note}</Text> : null}
      </View>
    );
  }
  if (kind === 'accentPill') {
    return (
      <View style={styles.row}>
        <MiniPill label={text} accent />
      </View>
    );
  }
  if (kind === 'mistake') {
    return (
      <Text lang={getLearningLanguage()} style={[styles.body, { color: listMetrics.danger }]}>
        <Text style={line.isStruck && styles.struck}>{text}</Text>
        {beside ? <Text style={{ color: colors.green }}>{`  → ${beside}`}</Text> : null}
      </Text>
    );
  }
  if (kind === 'label') return <BlockLabel text={text} />;
  const look = {
    lead,
    body: [styles.body, { color: colors.ink }],
    formula: [styles.body, { color: colors.ink, fontFamily: fonts.grotesk }],
    italic: [styles.body, { color: colors.ink2 }],
    faint: [styles.faint, { color: colors.ink3 }],
    aside: [styles.faint, { color: colors.ink2 }],
  }[kind];
  // Titles and examples are in the language of the word.
  const isForeign = kind === 'lead' || kind === 'italic';
  return (
    <Text lang={isForeign ? getLearningLanguage() : undefined} style={look}>
      {text}
    </Text>
  );
}

function BlockLabel({ text }: { text: string }) {
  const { colors } = useAppTheme();
  return <Text style={[styles.label, { color: colors.ink3 }]}>{text}</Text>;
}

function MiniPill({ label, accent = false }: { label: string; accent?: boolean }) {
  const { colors } = useAppTheme();
  const look = accent
    ? { color: colors.accentInk, backgroundColor: colors.accentSoft }
    : { color: colors.ink2, backgroundColor: colors.line2 };
  return <Text style={[styles.pill, look]}>{label}</Text>;
}

const styles = StyleSheet.create({
  block: { flexDirection: 'row', gap: 8, borderRadius: 14, padding: 12 },
  sign: { paddingTop: 3 },
  lines: { flex: 1, minWidth: 0, gap: 6 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 6 },
  headword: { alignItems: 'baseline' },
  large: { fontSize: 22, lineHeight: 31 },
  lead: { fontSize: 16, lineHeight: 24 },
  body: { fontSize: 13.5, lineHeight: 20 },
  faint: { fontSize: 11.5, lineHeight: 17 },
  note: { flexShrink: 1, marginLeft: 'auto' },
  label: { fontSize: 11, lineHeight: 16, fontWeight: '700' },
  struck: { textDecorationLine: 'line-through' },
  pill: {
    borderRadius: 9,
    overflow: 'hidden',
    paddingHorizontal: 8,
    fontSize: 11,
    lineHeight: 20,
    fontWeight: '600',
  },
});
