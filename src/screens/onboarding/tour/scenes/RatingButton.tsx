import { StyleSheet, View } from 'react-native';
import type { Icon } from '../../../../ui/icons';
import { tint as wash } from '../../../../ui/styleHelpers';
import { Text } from '../../../../ui/Text';
import { fonts } from '../../../../ui/theme/fonts';
import { DEMO_COLORS } from '../demoColors';

interface Props {
  label: string;
  tint: string;
  icon: Icon;
  recommended?: boolean;
}

export function RatingButton({ label, tint, icon: RatingIcon, recommended = false }: Props) {
  const look = recommended
    ? { backgroundColor: wash(tint, '14'), borderColor: wash(tint, '38') }
    : { backgroundColor: 'rgba(255,255,255,0.92)', borderColor: DEMO_COLORS.line };
  return (
    <View style={[styles.button, look]}>
      <View style={[styles.well, { backgroundColor: wash(tint, '1a') }]}>
        <RatingIcon size={13} color={tint} />
      </View>
      <Text
        numberOfLines={1}
        adjustsFontSizeToFit
        minimumFontScale={0.7}
        style={[styles.label, { color: recommended ? DEMO_COLORS.ink : DEMO_COLORS.ink2 }]}
      >
        {label}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  button: {
    flex: 1,
    height: 44,
    minHeight: 44,
    paddingHorizontal: 4,
    borderRadius: 14,
    borderWidth: 0.7,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
  },
  well: { width: 22, height: 22, borderRadius: 11, alignItems: 'center', justifyContent: 'center' },
  label: { flex: 1, textAlign: 'center', fontSize: 13, fontFamily: fonts.uiBold },
});
