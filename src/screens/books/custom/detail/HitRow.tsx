import { StyleSheet, View } from 'react-native';
import type { SystemWordHit } from '../../../../core/records/customBook';
import { useUiLocale } from '../../../../i18n/uiLocale';
import { Circle, CircleCheck } from '../../../../ui/icons';
import { Tap } from '../../../../ui/Tap';
import { Text } from '../../../../ui/Text';
import { useAppTheme } from '../../../../ui/theme/useAppTheme';
import { WordLine } from '../../../../words/WordLine';

interface Props {
  hit: SystemWordHit;
  isInBook: boolean;
  isChosen: boolean;
  disabled: boolean;
  onToggle(id: string): void;
}

/** A word of the dictionary that can be added. */
export function HitRow({ hit, isInBook, isChosen, disabled, onToggle }: Props) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const { id, word, reading, translation, courseName } = hit;
  const color = isInBook ? colors.green : colors.accentInk;
  return (
    <Tap
      role="checkbox"
      on={isInBook || isChosen}
      disabled={isInBook || disabled}
      haptic="selection"
      onPress={() => onToggle(id)}
      style={[styles.row, isInBook && { opacity: 0.55 }]}
    >
      {isInBook || isChosen ? (
        <CircleCheck color={color} size={21} strokeWidth={2.2} />
      ) : (
        <Circle color={colors.inkFaint} size={21} strokeWidth={1.8} />
      )}
      <View style={styles.texts}>
        <WordLine word={word} reading={reading} />
        <Text numberOfLines={1} style={[styles.meaning, { color: colors.ink2 }]}>
          {translation || '—'}
        </Text>
        <Text numberOfLines={1} style={[styles.small, { color: colors.ink3 }]}>
          {courseName}
          {isInBook && (
            <Text style={{ color: colors.greenInk }}>
              {`${courseName ? ' · ' : ''}${t('profile.cb.alreadyIn')}`}
            </Text>
          )}
        </Text>
      </View>
    </Tap>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 14, paddingVertical: 9 },
  texts: { flex: 1, minWidth: 0 },
  meaning: { fontSize: 12.5, lineHeight: 18 },
  small: { fontSize: 11, lineHeight: 16 },
});
