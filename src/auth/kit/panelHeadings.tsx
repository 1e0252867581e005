import { isValidElement, type ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { ChevronLeft } from '../../ui/icons';
import { Text } from '../../ui/Text';
import { fonts as families } from '../../ui/theme/fonts';
import { hairline } from '../../ui/theme/scales';
import { authLayout, authToken } from './authMetrics';
import { useAuthTheme } from './useAuthTheme';

interface PanelHeaderProps {
  title: string;
  subtitle?: ReactNode;
  onBack: () => void;
  backLabel: string;
  backDisabled?: boolean;
  trailing?: ReactNode;
}

export function AuthPanelHeader(props: PanelHeaderProps) {
  const { title, subtitle, onBack, backLabel, backDisabled, trailing } = props;
  const { colors, surface, fonts } = useAuthTheme();
  return (
    <View style={styles.panelHeader}>
      <Pressable
        role="button"
        aria-label={backLabel}
        disabled={backDisabled}
        onPress={onBack}
        style={({ pressed }) => [
          styles.back,
          { backgroundColor: surface.chromeFill, borderColor: surface.line },
          pressed && styles.pressed,
        ]}
      >
        <ChevronLeft size={17} strokeWidth={2.6} color={colors.ink2} />
      </Pressable>
      <View style={styles.panelCopy}>
        <Text role="heading" style={[styles.panelTitle, { fontFamily: fonts.uiBold, color: colors.ink }]}>
          {title}
        </Text>
        {isValidElement(subtitle) || !subtitle ? (
          subtitle
        ) : (
          <Text style={[styles.panelSubtitle, { fontFamily: fonts.ui, color: colors.ink2 }]}>{subtitle}</Text>
        )}
      </View>
      {trailing}
    </View>
  );
}

interface SectionProps {
  /** A short ordinal such as "01". */
  index?: string;
  title: string;
  hint?: string;
  children: ReactNode;
}

export function AuthSection({ index, title, hint, children }: SectionProps) {
  const { colors, surface, fonts } = useAuthTheme();
  return (
    <View style={styles.section}>
      <View style={styles.sectionHead}>
        {index && (
          <Text style={[styles.index, { fontFamily: fonts.grotesk, color: colors.accent }]}>{index}</Text>
        )}
        <Text role="heading" style={[styles.sectionTitle, { color: colors.ink }]}>
          {title}
        </Text>
        {hint && <Text style={[styles.sectionHint, { color: colors.ink3 }]}>{hint}</Text>}
      </View>
      <View style={[styles.rule, { backgroundColor: surface.line }]} />
      <View style={styles.sectionBody}>{children}</View>
    </View>
  );
}

export function AuthPanelHeading({ title, hint }: { title: string; hint: string }) {
  const { colors, fonts } = useAuthTheme();
  return (
    <View style={styles.heading}>
      <Text role="heading" style={[styles.headingTitle, { fontFamily: fonts.uiBold, color: colors.ink }]}>
        {title}
      </Text>
      <Text style={[styles.headingHint, { fontFamily: fonts.ui, color: colors.ink2 }]}>{hint}</Text>
    </View>
  );
}

/** The same in little, as the carrier's page has it. */
export const authPanelHeadingStyles = StyleSheet.create({
  head: { gap: authLayout.headingGap, marginBottom: authLayout.headingMarginBottom },
  title: { fontFamily: families.uiBold, fontSize: authLayout.headingTitleSize, fontWeight: '900' },
  hint: {
    fontFamily: families.ui,
    fontSize: authLayout.headingHintSize,
    lineHeight: authLayout.headingHintLineHeight,
    fontWeight: '500',
  },
});

/** Parts the main way in from the others. */
export function AuthOrDivider({ label }: { label: string }) {
  const { surface, fonts } = useAuthTheme();
  const rule = <View style={[styles.orRule, { backgroundColor: surface.line }]} />;
  return (
    <View aria-hidden style={styles.or}>
      {rule}
      <Text style={[styles.orLabel, { fontFamily: fonts.ui, color: surface.muted }]}>{label}</Text>
      {rule}
    </View>
  );
}

const styles = StyleSheet.create({
  panelHeader: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  back: {
    width: 44,
    height: 44,
    borderRadius: 22,
    borderWidth: 0.5,
    alignItems: 'center',
    justifyContent: 'center',
  },
  pressed: { opacity: 0.78 },
  panelCopy: { flex: 1, minWidth: 0, gap: 2 },
  panelTitle: { fontSize: 19, lineHeight: 26, fontWeight: '900' },
  panelSubtitle: { fontSize: 13, lineHeight: 18 },
  section: { marginTop: 18 },
  sectionHead: { flexDirection: 'row', alignItems: 'baseline', gap: 8 },
  index: { fontSize: 11, fontWeight: '800' },
  sectionTitle: { fontSize: 14.5, fontWeight: '800' },
  sectionHint: { marginLeft: 'auto', fontSize: 11.5, fontWeight: '600' },
  rule: { height: hairline, marginTop: 9 },
  sectionBody: { marginTop: 12, gap: authToken.fieldGap },
  heading: { gap: 3, marginBottom: 2 },
  headingTitle: { fontSize: 21, fontWeight: '900' },
  headingHint: { fontSize: 12, lineHeight: 17 },
  or: { width: '100%', flexDirection: 'row', alignItems: 'center', gap: 10 },
  orRule: { flex: 1, height: hairline },
  orLabel: { fontSize: 9, fontWeight: '600', letterSpacing: 0.8 },
});
