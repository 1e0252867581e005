import { StyleSheet, View } from 'react-native';
import type { Icon } from '../../../../ui/icons';
import { appSheetListCard } from '../../../../ui/sheet/appSheetListCard';
import { Tap } from '../../../../ui/Tap';
import { Text } from '../../../../ui/Text';
import { useAppTheme } from '../../../../ui/theme/useAppTheme';

interface Props {
  icon: Icon;
  title: string;
  hint?: string;
  /** The colour of the icon's tile. */
  fill: string;
  onPress(): void;
}

export function BrowseButton({ icon: Sign, title, hint, fill, onPress }: Props) {
  const { colors, isDark } = useAppTheme();
  return (
    <Tap
      label={title}
      hint={hint}
      onPress={onPress}
      style={[appSheetListCard(isDark), styles.button]}
      pressedStyle={{ opacity: 0.8 }}
    >
      <View style={[styles.tile, { backgroundColor: fill }]}>
        <Sign size={18} strokeWidth={2.2} color="#FFFFFF" />
      </View>
      <Text
        // English names need the second line on small phones.
        numberOfLines={2}
        adjustsFontSizeToFit
        minimumFontScale={0.75}
        style={[styles.title, { color: colors.ink }]}
      >
        {title}
      </Text>
    </Tap>
  );
}

const styles = StyleSheet.create({
  button: {
    flex: 1,
    minWidth: 0,
    minHeight: 62,
    borderRadius: 18,
    paddingHorizontal: 10,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
  },
  tile: { width: 36, height: 36, borderRadius: 11, alignItems: 'center', justifyContent: 'center' },
  title: { flexShrink: 1, fontSize: 14.5, lineHeight: 20, fontWeight: '700' },
});
