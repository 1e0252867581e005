import { StyleSheet, View } from 'react-native';
import { Text } from '../../../ui/Text';
import { useRadioPalette } from './palette';
import { RadioPressable } from './RadioPressable';

interface Props<Value extends string> {
  options: readonly (readonly [value: Value, label: string])[];
  value: Value;
  onChange(value: Value): void;
}

/** Tabs that share a track; the chosen one is raised. */
export function Segments<Value extends string>({ options, value, onChange }: Props<Value>) {
  const { seg, segOn, ink, mute } = useRadioPalette();
  return (
    <View role="tablist" style={[styles.track, { backgroundColor: seg }]}>
      {options.map(([option, label]) => {
        const isChosen = option === value;
        return (
          <RadioPressable
            key={option}
            role="tab"
            on={isChosen}
            haptic="selection"
            room={{ top: 6, bottom: 6 }}
            onPress={() => onChange(option)}
            style={[styles.tab, isChosen && [styles.raised, { backgroundColor: segOn }]]}
          >
            <Text
              numberOfLines={1}
              adjustsFontSizeToFit
              minimumFontScale={0.7}
              style={[styles.label, { color: isChosen ? ink : mute }]}
            >
              {label}
            </Text>
          </RadioPressable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  track: { flex: 1, flexDirection: 'row', padding: 2, borderRadius: 11 },
  tab: {
    flex: 1,
    minWidth: 0,
    height: 32,
    borderRadius: 9,
    paddingHorizontal: 4,
    alignItems: 'center',
    justifyContent: 'center',
  },
  raised: { boxShadow: '0px 1px 3px rgba(0,0,0,0.1)' },
  label: { fontSize: 12.5, lineHeight: 18, fontWeight: '700' },
});
