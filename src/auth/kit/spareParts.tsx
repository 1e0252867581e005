import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../i18n/uiLocale';
import { X } from '../../ui/icons';
import { Tap } from '../../ui/Tap';
import { Text } from '../../ui/Text';
import { fonts as families } from '../../ui/theme/fonts';
import { hairline, radius } from '../../ui/theme/scales';
import { authLayout } from './authMetrics';
import { useAuthTheme } from './useAuthTheme';

interface IntroProps {
  title: string;
  subtitle: string;
  note?: string;
}

/**
 * A page's opening words in the middle, with a note as if by hand.
 * @public So far, the sign-in pages are made of the other files here.
 */
export function AuthIntro({ title, subtitle, note }: IntroProps) {
  const { colors, fonts } = useAuthTheme();
  return (
    <View style={styles.intro}>
      <View style={[styles.bar, { backgroundColor: colors.accent }]} />
      <Text role="heading" style={[styles.introTitle, { color: colors.ink }]}>
        {title}
      </Text>
      <Text style={[styles.introText, { color: colors.ink3 }]}>{subtitle}</Text>
      {note && <Text style={[styles.note, { fontFamily: fonts.hand, color: colors.accentInk }]}>{note}</Text>}
    </View>
  );
}

/** @public */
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

/** The same in little, as the carrier's page has it. @public */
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

/** Parts the main way in from the others. @public */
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

/** Leads a field for numbers of mainland China. @public */
export function AuthPhonePrefix() {
  const { colors, surface, fonts } = useAuthTheme();
  return (
    <View style={styles.prefix}>
      <Text style={[styles.dial, { fontFamily: fonts.latinBold, color: colors.ink2 }]}>+86</Text>
      <View style={[styles.rule, { backgroundColor: surface.line }]} />
    </View>
  );
}

/** @public */
export function SheetCloseChip({ onPress }: { onPress: () => void }) {
  const { t } = useUiLocale();
  const { colors, surface } = useAuthTheme();
  return (
    <Tap
      label={t('common.close')}
      hint={t('auth.login.closeHint')}
      room={7}
      onPress={onPress}
      style={[styles.close, { backgroundColor: surface.chipFill }]}
      pressedStyle={styles.pressed}
    >
      <X size={14} strokeWidth={3} color={colors.ink2} />
    </Tap>
  );
}

interface QuickActionProps {
  icon: ReactNode;
  label: string;
  onPress: () => void;
}

/** A round button with its name below. @public */
export function QuickAction({ icon, label, onPress }: QuickActionProps) {
  const { colors } = useAuthTheme();
  return (
    <Tap label={label} onPress={onPress} style={styles.quick} pressedStyle={styles.pressed}>
      <View
        style={[
          styles.quickBox,
          { backgroundColor: colors.glassStrong, borderColor: colors.glassBorderStrong },
        ]}
      >
        {icon}
      </View>
      <Text style={[styles.quickLabel, { color: colors.ink3 }]}>{label}</Text>
    </Tap>
  );
}

const styles = StyleSheet.create({
  pressed: { opacity: 0.78 },
  intro: { marginTop: 42, alignItems: 'center' },
  bar: { width: 22, height: 3, borderRadius: radius.pill, marginBottom: 14 },
  introTitle: { fontSize: 27, lineHeight: 34, fontWeight: '900', letterSpacing: -0.5 },
  introText: { marginTop: 6, fontSize: 13, lineHeight: 20, fontWeight: '500', textAlign: 'center' },
  note: { marginTop: 10, fontSize: 15, transform: [{ rotate: '-2deg' }] },
  heading: { gap: 3, marginBottom: 2 },
  headingTitle: { fontSize: 21, fontWeight: '900' },
  headingHint: { fontSize: 12, lineHeight: 17 },
  or: { width: '100%', flexDirection: 'row', alignItems: 'center', gap: 10 },
  orRule: { flex: 1, height: hairline },
  orLabel: { fontSize: 9, fontWeight: '600', letterSpacing: 0.8 },
  prefix: { flexDirection: 'row', alignItems: 'center', gap: 7 },
  dial: { fontSize: 13, fontWeight: '700' },
  rule: { width: hairline, height: 16 },
  close: { width: 34, height: 34, borderRadius: 17, alignItems: 'center', justifyContent: 'center' },
  quick: { alignItems: 'center', gap: authLayout.methodLabelGap },
  quickBox: {
    width: authLayout.methodSize,
    height: authLayout.methodSize,
    borderRadius: 22,
    borderWidth: hairline,
    alignItems: 'center',
    justifyContent: 'center',
  },
  quickLabel: { fontSize: 10, fontWeight: '600' },
});
