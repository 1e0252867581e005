/*
 * Draws a sample notification from the reminder time, the daily word count and the edition's name
 * in the interface language. It takes no taps and follows its props alone.
 */
import { StyleSheet, View } from 'react-native';
import { editionName } from '../../../i18n/editionName';
import { useUiLocale } from '../../../i18n/uiLocale';
import { BrandSeal } from '../../../ui/BrandSeal';
import { Text } from '../../../ui/Text';
import { fonts } from '../../../ui/theme/fonts';

interface Props {
  /**
   * Already formatted for display; it is printed as it comes.
   */
  time: string;
  count: number;
  /**
   * When false the card is dimmed but keeps its place, so the page does not jump.
   */
  isOn: boolean;
}

/** How the reminder will look; like a system's own it is light in both themes. */
export function NotificationPreview({ time, count, isOn }: Props) {
  const { t, locale } = useUiLocale();
  return (
    <View style={[styles.card, { opacity: isOn ? 1 : 0.35 }]}>
      <BrandSeal />
      <View style={{ flex: 1 }}>
        <View style={styles.head}>
          <Text style={styles.name}>{editionName(locale)}</Text>
          <Text style={styles.time}>{time}</Text>
        </View>
        <Text style={styles.body}>{t('onboarding.tour.notifyBody', { count })}</Text>
      </View>
    </View>
  );
}

/**
 * The text colours are fixed along with the background: theme colours could turn light in the dark
 * theme and vanish on this card.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 13,
    borderRadius: 20,
    backgroundColor: '#F7F7F5',
    boxShadow: '0px 6px 18px rgba(29,26,21,0.10)',
  },
  head: { flexDirection: 'row', justifyContent: 'space-between' },
  name: { fontSize: 13, color: '#1D1A15', fontFamily: fonts.uiBold },
  time: { fontSize: 12, color: '#6B665B', fontFamily: fonts.latin },
  body: { fontSize: 13, lineHeight: 19, color: '#443F36', fontFamily: fonts.ui },
});
