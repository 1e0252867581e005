import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { sheetPalette } from '../../../ui/sheet/sheetPalette';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

/** The first character, or the first two letters. */
export function monogramOf(title: string): string {
  const [first = ''] = title;
  return /[a-z\d]/i.test(first) ? title.slice(0, 2).toUpperCase() : first;
}

interface Props {
  name: string;
  width: number;
  height: number;
}

/** A book as it might stand on a shelf. */
export function BookCover({ name, width, height }: Props) {
  const { t } = useUiLocale();
  const { colors, isDark } = useAppTheme();
  const title = name.trim() || t('study.wordBookFallback');
  return (
    <View
      aria-hidden
      style={[
        styles.cover,
        { width, height, borderRadius: Math.max(7, width * 0.16) },
        // On dark paper the accent's ink is light, and light letters on it could not be read.
        { backgroundColor: isDark ? sheetPalette.sageDeep : colors.accentInk },
      ]}
    >
      <View style={[styles.spine, { width: Math.max(2, width * 0.07) }]} />
      <Text style={[styles.monogram, { fontSize: Math.min(16, width * 0.3) }]}>{monogramOf(title)}</Text>
      <View style={[styles.rule, { width: width * 0.42 }]} />
      <Text numberOfLines={1} style={[styles.caption, { fontSize: Math.max(4.5, width * 0.12) }]}>
        {t('study.wordBookCover')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  cover: {
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    boxShadow: '0px 3px 8px rgba(29,26,21,0.18)',
  },
  spine: { position: 'absolute', top: 0, bottom: 0, left: 0, backgroundColor: 'rgba(255,255,255,0.2)' },
  monogram: { color: '#F7F4EE', fontWeight: '900' },
  rule: { height: 1, backgroundColor: 'rgba(255,255,255,0.4)' },
  caption: { color: 'rgba(255,255,255,0.72)' },
});
