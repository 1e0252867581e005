import { ActivityIndicator, type ActivityIndicatorProps, StyleSheet, View } from 'react-native';
import { useUiLocale } from '../i18n/uiLocale';
import { liveRegion } from '../platform/liveRegion';

interface Props extends Pick<ActivityIndicatorProps, 'size' | 'color' | 'style'> {
  /** For a spinner beside a text that already says so: a screen reader would read it twice. */
  silent?: boolean;
}

/** Turns while something is on its way. */
export function Spinner({ silent = false, style, ...look }: Props) {
  const { t } = useUiLocale();
  return (
    <View {...(silent ? { 'aria-hidden': true } : liveRegion('status'))} style={[styles.centred, style]}>
      <ActivityIndicator accessible accessibilityLabel={t('common.loading')} {...look} />
    </View>
  );
}

const styles = StyleSheet.create({ centred: { alignItems: 'center', justifyContent: 'center' } });
