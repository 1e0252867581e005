import { StyleSheet, View } from 'react-native';
import type { MessageKey } from '../../i18n/messages';
import { useUiLocale } from '../../i18n/uiLocale';
import type { RadioMode } from '../../platform/radioMedia';
import { Ellipsis, Search } from '../../ui/icons';
import { Text } from '../../ui/Text';
import { fonts } from '../../ui/theme/fonts';
import { Equalizer } from './device/Equalizer';
import { useRadioPalette } from './device/palette';
import { RadioPressable } from './device/RadioPressable';
import { RoundButton } from './device/RoundButton';
import { setRadio, useRadio } from './state/radioStore';

/** An error of one device does not concern the other. */
const openMode = (mode: RadioMode) =>
  setRadio({ mode, errorText: '', ...(mode === 'walkman' && { detailVisible: false }) });

function ModeTab({ mode, label }: { mode: RadioMode; label: MessageKey }) {
  const { t } = useUiLocale();
  const { ink, mute, accent } = useRadioPalette();
  const isChosen = useRadio((state) => state.mode === mode);
  const isPlaying = useRadio(({ playingMode }) => playingMode === mode);
  return (
    <RadioPressable
      role="tab"
      on={isChosen}
      haptic="selection"
      room={4}
      onPress={() => openMode(mode)}
      style={styles.tab}
    >
      <View style={styles.name}>
        <Text
          numberOfLines={1}
          style={[styles.label, { color: isChosen ? ink : mute }, isChosen && { fontFamily: fonts.uiBold }]}
        >
          {t(label)}
        </Text>
        {!isChosen && isPlaying && <Equalizer playing color={accent} />}
      </View>
      <View style={[styles.mark, isChosen && { backgroundColor: ink }]} />
    </RadioPressable>
  );
}

/** The two devices, the search and the menu. */
export function RadioHeader() {
  const { t } = useUiLocale();
  return (
    <View style={styles.header}>
      <View role="tablist" style={styles.tabs}>
        <ModeTab mode="walkman" label="radio.walkman" />
        <ModeTab mode="radio" label="radio.title" />
      </View>
      <View style={{ flex: 1 }} />
      <RoundButton
        Icon={Search}
        label={t('radio.search')}
        size={34}
        iconSize={16}
        onPress={() => setRadio({ searchText: '', panel: 'search' })}
      />
      <RoundButton
        Icon={Ellipsis}
        label={t('radio.more')}
        size={34}
        iconSize={17}
        onPress={() => setRadio({ sheet: 'more' })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: 10, height: 42, paddingHorizontal: 4 },
  tabs: { flexDirection: 'row', gap: 18 },
  tab: { minHeight: 36, justifyContent: 'center', alignItems: 'center', gap: 2 },
  name: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  label: { fontSize: 18, lineHeight: 26, fontWeight: '500' },
  mark: { width: 18, height: 3, borderRadius: 2 },
});
