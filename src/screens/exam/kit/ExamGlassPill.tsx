import { StyleSheet, View } from 'react-native';
import { AcademyText } from '../../../ui/AcademyText';
import type { Icon } from '../../../ui/icons';
import { tint } from '../../../ui/styleHelpers';

interface Props {
  title: string;
  icon?: Icon;
  color: string;
  /** False for a name that stays as it is. */
  localize?: boolean;
}

export function ExamGlassPill({ title, icon: Mark, color, localize = true }: Props) {
  return (
    <View style={[styles.pill, { backgroundColor: tint(color, '1a'), borderColor: tint(color, '24') }]}>
      {Mark && <Mark size={10} strokeWidth={2.6} color={color} />}
      <AcademyText localize={localize} numberOfLines={2} style={[styles.text, { color }]}>
        {title}
      </AcademyText>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    minHeight: 28,
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 14,
    borderWidth: 0.6,
  },
  text: { flexShrink: 1, fontSize: 11, lineHeight: 15, fontWeight: '700' },
});
