import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../i18n/uiLocale';
import { ChevronRight, type Icon } from '../../ui/icons';
import { Tap } from '../../ui/Tap';
import { Text } from '../../ui/Text';
import { useAuthTheme } from './useAuthTheme';

/** Lets a learner in without an account. */
export function GuestEntryChip({ onPress }: { onPress: () => void }) {
  const { t } = useUiLocale();
  const { colors, surface, fonts } = useAuthTheme();
  return (
    <Tap
      label={t('auth.guest')}
      hint={t('auth.guest.hint')}
      room={7}
      onPress={onPress}
      style={[styles.guest, { backgroundColor: surface.chipFill }]}
      pressedStyle={styles.pressed}
    >
      <Text style={[styles.guestLabel, { fontFamily: fonts.uiBold, color: colors.ink2 }]}>
        {t('auth.guest')}
      </Text>
      <ChevronRight size={16} strokeWidth={2.6} color={colors.ink3} />
    </Tap>
  );
}

interface FrostedIconProps {
  icon: Icon;
  label: string;
  onPress: () => void;
  disabled?: boolean;
}

export function AuthFrostedIcon({ icon: Drawing, label, onPress, disabled }: FrostedIconProps) {
  const { colors, surface } = useAuthTheme();
  return (
    <Tap
      label={label}
      disabled={disabled}
      room={4}
      onPress={onPress}
      style={[styles.frosted, { backgroundColor: surface.chipFill }]}
      pressedStyle={styles.pressed}
    >
      <Drawing size={20} strokeWidth={2.4} color={colors.ink} />
    </Tap>
  );
}

/** Keeps the place of a button that is not there, so that the other end of the row stays where it is. */
export const EmptyPlace = () => <View style={styles.place} />;

const styles = StyleSheet.create({
  guest: {
    height: 34,
    borderRadius: 17,
    paddingLeft: 14,
    paddingRight: 6,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 3,
  },
  guestLabel: { fontSize: 12, fontWeight: '700' },
  frosted: { width: 40, height: 40, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
  place: { width: 40, height: 40 },
  pressed: { opacity: 0.78 },
});
