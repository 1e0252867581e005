import { StyleSheet } from 'react-native';
import { useUiLocale } from '../../i18n/uiLocale';
import { CircleAlert } from '../../ui/icons';
import { Text } from '../../ui/Text';
import { useNightMode, WINE } from './device/palette';
import { RadioPressable } from './device/RadioPressable';
import { hasFailedLists } from './player/tapePlace';
import { useRadio } from './state/radioStore';
import { retryLists } from './state/sync';

/** The last error. A tap removes it, and asks again for lists that could not be read. */
export function ErrorLine() {
  const { t } = useUiLocale();
  const night = useNightMode();
  const error = useRadio(({ errorText }) => errorText);
  const hasNoLists = useRadio((state) => state.mode === 'walkman' && hasFailedLists(state));
  if (!error && !hasNoLists) return null;
  const color = night ? '#E39AB0' : WINE;
  return (
    <RadioPressable hint={t('radio.tapRetry')} onPress={retryLists} room={4} style={styles.line}>
      <CircleAlert color={color} size={15} strokeWidth={2.3} />
      <Text live="alert" numberOfLines={2} style={[styles.text, { color }]}>
        {error || t('radio.syncRetry')}
      </Text>
    </RadioPressable>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 7, paddingHorizontal: 6, paddingVertical: 4 },
  text: { flex: 1, fontSize: 12.5, lineHeight: 17, fontWeight: '600' },
});
