import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { TapSubject } from '../../../ui/doubleTap';
import type { Icon } from '../../../ui/icons';
import { tint } from '../../../ui/styleHelpers';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';
import { fonts } from '../../../ui/theme/fonts';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

interface Props {
  icon: Icon;
  title: string;
  body: string;
  /** From 0. */
  step: number;
  total: number;
  onSkip: () => void;
  onNext: () => void;
}

/** What a mark says; light in both themes, like the frame around it. */
export function TipCard({ icon: TipIcon, title, body, step, total, onSkip, onNext }: Props) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const isLast = step === total - 1;
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <View style={[styles.icon, { backgroundColor: tint(colors.accent, '24') }]}>
          <TipIcon size={17} color={colors.accent} />
        </View>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        <View aria-hidden style={styles.dots}>
          {Array.from({ length: total }, (_, at) => (
            <View
              // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place
              key={at}
              style={[styles.dot, at === step && { width: 14, backgroundColor: colors.accent }]}
            />
          ))}
        </View>
      </View>
      <Text live="status" style={styles.body}>
        {body}
      </Text>
      <View style={styles.foot}>
        <Tap onPress={onSkip} style={styles.button}>
          <Text style={styles.skip}>{t('onboarding.tour.coachSkip')}</Text>
        </Tap>
        <TapSubject value={title}>
          <Tap
            onPress={onNext}
            style={[styles.button, styles.next, { backgroundColor: colors.accent }]}
            pressedStyle={{ backgroundColor: colors.accentInk }}
          >
            <Text style={[styles.nextLabel, { color: colors.onAccent }]}>
              {t(isLast ? 'onboarding.tour.coachDone' : 'onboarding.tour.coachNext')}
            </Text>
          </Tap>
        </TapSubject>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    padding: 16,
    gap: 10,
    borderRadius: 22,
    backgroundColor: '#FBFAF7',
    boxShadow: '0px 12px 32px rgba(0,0,0,0.22)',
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  icon: { width: 30, height: 30, borderRadius: 10, alignItems: 'center', justifyContent: 'center' },
  title: { flex: 1, fontSize: 16, fontFamily: fonts.uiBold, color: '#1D1A15' },
  dots: { flexDirection: 'row', gap: 4 },
  dot: { width: 5, height: 5, borderRadius: 3, backgroundColor: 'rgba(29,26,21,0.18)' },
  body: { fontSize: 13.5, lineHeight: 20, fontFamily: fonts.ui, color: '#443F36' },
  foot: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  button: { minWidth: 44, height: 40, justifyContent: 'center' },
  skip: { fontSize: 14, fontFamily: fonts.uiMedium, color: '#6B665B' },
  next: { paddingHorizontal: 20, borderRadius: 20 },
  nextLabel: { fontSize: 14, fontFamily: fonts.uiBold },
});
