import { StyleSheet, View } from 'react-native';
import type { CustomBookWord } from '../../../../core/records/customBook';
import { useUiLocale } from '../../../../i18n/uiLocale';
import { Check, Trash2 } from '../../../../ui/icons';
import { Tap } from '../../../../ui/Tap';
import { Text } from '../../../../ui/Text';
import { useAppTheme } from '../../../../ui/theme/useAppTheme';
import { WordLine } from '../../../../words/WordLine';
import { STATUS_LABELS } from '../bookRules';

interface Props {
  word: CustomBookWord;
  /** Undefined while nothing is being selected. */
  isSelected?: boolean;
  onToggle(word: CustomBookWord): void;
  onDelete(word: CustomBookWord): void;
}

export function WordRow({ word, isSelected, onToggle, onDelete }: Props) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const { word: text, reading, pronunciation, translation, status } = word;
  const texts = (
    <View style={styles.texts}>
      <WordLine word={text} reading={reading} latin={pronunciation} />
      <Text
        numberOfLines={2}
        style={[styles.meaning, { color: translation ? colors.ink2 : colors.inkFaint }]}
      >
        {translation || t('profile.noGloss')}
      </Text>
    </View>
  );
  if (isSelected !== undefined) {
    return (
      <Tap
        role="checkbox"
        on={isSelected}
        label={t('profile.selectWordA11y', { word: text })}
        haptic="selection"
        onPress={() => onToggle(word)}
        style={styles.row}
      >
        <View
          style={[
            styles.box,
            isSelected
              ? { backgroundColor: colors.accentInk, borderColor: colors.accentInk }
              : { borderColor: colors.inkFaint },
          ]}
        >
          {isSelected && <Check color={colors.onAccent} size={13} strokeWidth={3} />}
        </View>
        {texts}
      </Tap>
    );
  }
  return (
    <View style={styles.row}>
      {texts}
      {status in STATUS_LABELS && (
        <Text style={[styles.status, { color: status === 'mastered' ? colors.greenInk : colors.ink3 }]}>
          {t(STATUS_LABELS[status])}
        </Text>
      )}
      <Tap
        label={t('profile.deleteWordA11y', { word: text })}
        onPress={() => onDelete(word)}
        style={styles.delete}
        pressedStyle={{ opacity: 0.5 }}
      >
        <Trash2 color={colors.ink3} size={16} strokeWidth={2} />
      </Tap>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 58, paddingLeft: 14 },
  texts: { flex: 1, minWidth: 0, gap: 1, paddingVertical: 9 },
  meaning: { fontSize: 12.5, lineHeight: 18 },
  status: { fontSize: 11.5, lineHeight: 16, fontWeight: '600' },
  box: {
    width: 20,
    height: 20,
    borderWidth: 1.5,
    borderRadius: 6,
    alignItems: 'center',
    justifyContent: 'center',
  },
  delete: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center', marginLeft: -6 },
});
