import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../i18n/uiLocale';
import { Check } from '../../ui/icons';
import { Tap } from '../../ui/Tap';
import { useAuthTheme } from './useAuthTheme';

interface Props {
  checked: boolean;
  onPress: () => void;
  children: ReactNode;
}

/** A round tick with its caption; the whole row can be pressed. */
export function AuthCheck({ checked, onPress, children }: Props) {
  const { colors } = useAuthTheme();
  const { locale } = useUiLocale();
  const box = checked
    ? { borderColor: colors.accent, backgroundColor: colors.accent }
    : { borderColor: '#C7C2B6' };
  return (
    <Tap
      role="checkbox"
      on={checked}
      room={{ top: 4, bottom: 4, left: 12 }}
      onPress={onPress}
      style={styles.row}
    >
      <View style={[styles.box, box]}>
        {checked && <Check size={9} strokeWidth={3.6} color={colors.onAccent} />}
      </View>
      <View style={[styles.caption, locale === 'en' && styles.words]}>{children}</View>
    </Tap>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 7 },
  box: {
    width: 15,
    height: 15,
    borderRadius: 8,
    borderWidth: 1.3,
    alignItems: 'center',
    justifyContent: 'center',
  },
  caption: {
    flexShrink: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
  },
  // The caption is made of several texts, and English has blanks between them.
  words: { columnGap: 3 },
});
