import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { Check, CircleQuestionMark } from '../../../ui/icons';
import { Layer } from '../../../ui/layers/Layer';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';
import { hairline } from '../../../ui/theme/scales';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import type { GameMenuItem } from './gameRecords';

const DIM = { dark: 'rgba(0,0,0,0.42)', light: 'rgba(46,36,22,0.16)' };

/** Where the menu opens: the lower right corner of its button, measured from the window's top and right edge. */
export interface MenuPlace {
  top: number;
  right: number;
}

interface Props {
  place: MenuPlace;
  items: GameMenuItem[];
  onClose(): void;
}

export function MoreMenu({ place, items, onClose }: Props) {
  const { colors, isDark } = useAppTheme();
  const { t } = useUiLocale();
  const { height } = useWindowDimensions();
  return (
    <Layer label={t('game.moreActions')} onBack={onClose}>
      <Tap
        label={t('game.closeMore')}
        onPress={onClose}
        style={[StyleSheet.absoluteFill, { backgroundColor: isDark ? DIM.dark : DIM.light }]}
        pressedStyle={null}
      />
      <View
        style={[
          styles.card,
          { top: place.top + 6, right: Math.max(12, place.right), backgroundColor: colors.paper },
        ]}
      >
        <ScrollView style={{ maxHeight: Math.min(height * 0.62, 520) }} showsVerticalScrollIndicator={false}>
          {items.map((item, i) => (
            <MenuRow key={item.label} item={item} previous={items[i - 1]} onClose={onClose} />
          ))}
        </ScrollView>
      </View>
    </Layer>
  );
}

interface RowProps {
  item: GameMenuItem;
  previous?: GameMenuItem;
  onClose(): void;
}

function MenuRow({ item, previous, onClose }: RowProps) {
  const { colors } = useAppTheme();
  const { label, section, checked, disabled } = item;
  const Sign = checked ? Check : (item.icon ?? CircleQuestionMark);
  const opensSection = section && section !== previous?.section;
  // Under a heading one entry can be chosen; an entry without a heading is switched on and off.
  const choice = section ? 'radio' : 'checkbox';
  return (
    <>
      {opensSection ? (
        <Text role="heading" style={[styles.section, { color: colors.ink3 }]}>
          {section}
        </Text>
      ) : (
        previous && <View style={{ height: hairline, marginHorizontal: 12, backgroundColor: colors.line }} />
      )}
      <Tap
        label={label}
        role={checked === undefined ? 'button' : choice}
        on={checked}
        disabled={disabled}
        haptic="selection"
        room={0}
        onPress={() => {
          onClose();
          item.onPress();
        }}
        style={[styles.row, disabled && { opacity: 0.38 }]}
        pressedStyle={{ backgroundColor: colors.line2 }}
      >
        <Sign size={16} strokeWidth={2.2} color={checked ? colors.accentInk : colors.ink2} />
        <Text style={[styles.label, { color: checked ? colors.accentInk : colors.ink }]}>{label}</Text>
      </Tap>
    </>
  );
}

const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    width: 220,
    borderRadius: 16,
    paddingVertical: 5,
    overflow: 'hidden',
    boxShadow: '0px 12px 40px rgba(20,16,10,0.22)',
  },
  section: { paddingHorizontal: 14, paddingTop: 10, paddingBottom: 3, fontSize: 11, fontWeight: '700' },
  row: { minHeight: 44, paddingHorizontal: 14, flexDirection: 'row', alignItems: 'center', gap: 10 },
  label: { flex: 1, fontSize: 14, lineHeight: 20, fontWeight: '600' },
});
