import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../i18n/uiLocale';
import { Tap } from '../../ui/Tap';
import { Text } from '../../ui/Text';
import { radius } from '../../ui/theme/scales';
import { useAppTheme } from '../../ui/theme/useAppTheme';

interface Props {
  starredOnly: boolean;
  onChange(starredOnly: boolean): void;
}

export function StarredFilter({ starredOnly, onChange }: Props) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  return (
    <View
      role="radiogroup"
      aria-label={t('recording.filter')}
      style={[styles.track, { backgroundColor: colors.glassTrack }]}
    >
      {[false, true].map((starred) => {
        const isOn = starred === starredOnly;
        return (
          <Tap
            key={String(starred)}
            role="radio"
            on={isOn}
            room={{ top: 8, bottom: 8 }}
            onPress={() => onChange(starred)}
            style={[styles.segment, isOn && { backgroundColor: colors.paper }]}
          >
            <Text style={[styles.label, { color: isOn ? colors.ink : colors.ink3 }]}>
              {t(starred ? 'recording.favorites' : 'recording.all')}
            </Text>
          </Tap>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  track: { flexDirection: 'row', borderRadius: radius.pill, padding: 2 },
  segment: { height: 28, borderRadius: radius.pill, paddingHorizontal: 13, justifyContent: 'center' },
  label: { fontSize: 12.5, lineHeight: 18, fontWeight: '700' },
});
