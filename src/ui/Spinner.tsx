import { ActivityIndicator, type ActivityIndicatorProps, StyleSheet, View } from 'react-native';
import { useUiLocale } from '../i18n/uiLocale';
import { liveRegion } from '../platform/liveRegion';

interface Props extends Pick<ActivityIndicatorProps, 'size' | 'color' | 'style'> {
  /** Where a busy button, or a text beside it, tells that one waits: a screen reader would say it twice. */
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
