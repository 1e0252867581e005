import { isValidElement, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AcademyText } from '../../ui/AcademyText';
import type { Icon } from '../../ui/icons';
import { Num } from '../../ui/Num';
import type { ThemeColors } from '../../ui/theme/colors';
import { radius } from '../../ui/theme/scales';

interface Props {
  icon: Icon;
  finished: boolean;
  title: string;
  /** A text, or an element that is shown as it is. */
  subtitle: ReactNode;
  percent: number;
  colors: ThemeColors;
}

/** Where a course ends. */
export function AcademyCertificateCard({ icon: Mark, finished, title, subtitle, percent, colors }: Props) {
  const share = `${percent}%`;
  return (
    <View style={[styles.card, { backgroundColor: colors.surfaceSoft, borderColor: colors.line }]}>
      <View style={[styles.disc, { backgroundColor: finished ? colors.green : colors.inkSurface }]}>
        <Mark size={22} strokeWidth={2.2} color={finished ? colors.onAccent : colors.onInkSurface} />
      </View>
      <View style={styles.texts}>
        <AcademyText
          numberOfLines={2}
          adjustsFontSizeToFit
          minimumFontScale={0.8}
          style={[styles.title, { color: colors.ink }]}
        >
          {title}
        </AcademyText>
        {isValidElement(subtitle) ? (
          subtitle
        ) : (
          <AcademyText numberOfLines={2} style={[styles.subtitle, { color: colors.ink3 }]}>
            {subtitle}
          </AcademyText>
        )}
      </View>
      <Num style={[styles.percent, { color: finished ? colors.green : colors.ink2 }]}>{share}</Num>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 14,
    borderWidth: 1,
    borderRadius: radius.row,
  },
  disc: { width: 48, height: 48, borderRadius: 24, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1, minWidth: 0, gap: 2 },
  title: { fontSize: 15, lineHeight: 21, fontWeight: '800' },
  subtitle: { fontSize: 12, lineHeight: 17 },
  percent: { fontSize: 15, fontWeight: '700' },
});
