import { isValidElement, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ChevronLeft } from '../../ui/icons';
import { usePageName } from '../../ui/pageName';
import { Tap } from '../../ui/Tap';
import { Text } from '../../ui/Text';
import { hairline } from '../../ui/theme/scales';
import { authToken } from './authMetrics';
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
  usePageName(title);
  return (
    <View style={styles.panelHeader}>
      <Tap
        label={backLabel}
        disabled={backDisabled}
        onPress={onBack}
        style={[styles.back, { backgroundColor: surface.chromeFill, borderColor: surface.line }]}
        pressedStyle={styles.pressed}
      >
        <ChevronLeft size={17} strokeWidth={2.6} color={colors.ink2} />
      </Tap>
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
});
