import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../i18n/uiLocale';
import { Check } from '../../ui/icons';
import { Tap } from '../../ui/Tap';
import { useAuthTheme } from './useAuthTheme';

interface Props {
  checked: boolean;
  onPress: () => void;
  /** What the caption says, piece by piece. */
  pieces: readonly string[];
  children: ReactNode;
}

/** A round tick with its caption; the whole row can be pressed. The links of the caption stand beside the tick's button. */
export function AuthCheck({ checked, onPress, pieces, children }: Props) {
  const { colors } = useAuthTheme();
  const { locale } = useUiLocale();
  const box = checked
    ? { borderColor: colors.accent, backgroundColor: colors.accent }
    : { borderColor: '#C7C2B6' };
  return (
    <View style={styles.row}>
      <Tap
        role="checkbox"
        label={pieces.join(locale === 'en' ? ' ' : '')}
        on={checked}
        room={{ top: 4, bottom: 4, left: 12 }}
        onPress={onPress}
        style={styles.tick}
      >
        <View style={[styles.box, box]}>
          {checked && <Check size={9} strokeWidth={3.6} color={colors.onAccent} />}
        </View>
      </Tap>
      <Tap role="none" onPress={onPress} style={[styles.caption, locale === 'en' && styles.words]}>
        {children}
      </Tap>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  tick: { minWidth: 24, minHeight: 44, justifyContent: 'center' },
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
