import { StyleSheet, View } from 'react-native';
import { AcademyText, useAcademyContent } from '../../../ui/AcademyText';
import { ArrowRight, type Icon } from '../../../ui/icons';
import { glassCard } from '../../../ui/styleHelpers';
import { Tap } from '../../../ui/Tap';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

interface Props {
  /** What the row begins with: a few large letters, or a picture on a ground of its own. */
  lead: string | { icon: Icon; fg: string; soft: string };
  eyebrow: string;
  title: string;
  facts: (string | false | undefined)[];
  /** The label of a button; without it there is an arrow. */
  action?: string;
  onPress(): void;
}

/** A paper or a mock exam; the whole row can be tapped. */
export function ListRow({ lead, eyebrow, title, facts, action, onPress }: Props) {
  const { colors } = useAppTheme();
  const say = useAcademyContent();
  return (
    <Tap label={`${say(eyebrow)}, ${say(title)}`} onPress={onPress} style={[glassCard(colors), styles.row]}>
      {typeof lead === 'string' ? (
        <AcademyText
          numberOfLines={1}
          adjustsFontSizeToFit
          minimumFontScale={0.6}
          style={[styles.mark, { color: colors.accentInk }]}
        >
          {lead}
        </AcademyText>
      ) : (
        <View style={[styles.tile, { backgroundColor: lead.soft }]}>
          <lead.icon size={18} strokeWidth={2.1} color={lead.fg} />
        </View>
      )}
      <View style={styles.texts}>
        <AcademyText numberOfLines={1} style={[styles.small, { color: colors.ink3 }]}>
          {eyebrow}
        </AcademyText>
        <AcademyText numberOfLines={2} style={[styles.title, { color: colors.ink }]}>
          {title}
        </AcademyText>
        <AcademyText style={[styles.small, { color: colors.ink3 }]}>
          {facts.filter(Boolean).join('  ·  ')}
        </AcademyText>
      </View>
      {action ? (
        <View style={[styles.pill, { backgroundColor: colors.accent }]}>
          <AcademyText style={[styles.action, { color: colors.onAccent }]}>{action}</AcademyText>
        </View>
      ) : (
        <RowAffordance />
      )}
    </Tap>
  );
}

function RowAffordance() {
  const { colors } = useAppTheme();
  return (
    <View style={[styles.arrow, { backgroundColor: colors.accentSoft }]}>
      <ArrowRight size={15} strokeWidth={2.4} color={colors.accent} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 13 },
  mark: { width: 52, fontSize: 15, lineHeight: 21, fontWeight: '800', textAlign: 'center' },
  tile: { width: 42, height: 42, borderRadius: 13, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1, minWidth: 0, gap: 1 },
  small: { fontSize: 11.5, lineHeight: 17 },
  title: { fontSize: 14.5, lineHeight: 21, fontWeight: '700' },
  pill: { height: 30, paddingHorizontal: 13, borderRadius: 15, justifyContent: 'center' },
  action: { fontSize: 12.5, lineHeight: 17, fontWeight: '800' },
  arrow: { width: 30, height: 30, borderRadius: 10, alignItems: 'center', justifyContent: 'center' },
});
