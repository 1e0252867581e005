import { StyleSheet, View } from 'react-native';
import { AcademyText, useAcademyContent } from '../../ui/AcademyText';
import { ChevronRight } from '../../ui/icons';
import { Tap } from '../../ui/Tap';
import { useAppTheme } from '../../ui/theme/useAppTheme';

interface Props {
  title: string;
  meta?: string;
  onMetaPress?: () => void;
  accessibilityLabel?: string;
  disabled?: boolean;
}

/** Heads a section of a pane; its meta may lead on. */
export function PaneSectionHeader({ title, meta, onMetaPress, accessibilityLabel, disabled = false }: Props) {
  const { colors } = useAppTheme();
  const say = useAcademyContent();
  const text = meta ? (
    <AcademyText numberOfLines={1} style={[styles.meta, { color: colors.ink3 }]}>
      {meta}
    </AcademyText>
  ) : null;
  return (
    <View style={styles.row}>
      <View style={[styles.tick, { backgroundColor: colors.accent }]} />
      <AcademyText role="heading" aria-level={2} style={[styles.title, { color: colors.ink }]}>
        {title}
      </AcademyText>
      {meta && onMetaPress ? (
        <Tap
          label={accessibilityLabel ?? say(meta)}
          disabled={disabled}
          room={8}
          onPress={onMetaPress}
          style={styles.link}
        >
          {text}
          <ChevronRight size={14} color={colors.ink3} />
        </Tap>
      ) : (
        text
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 28 },
  tick: { width: 3, height: 13, borderRadius: 2 },
  title: { flex: 1, fontSize: 16, lineHeight: 22, fontWeight: '800' },
  meta: { flexShrink: 1, fontSize: 12, lineHeight: 17 },
  link: { flexDirection: 'row', alignItems: 'center', gap: 2 },
});
