import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { ChevronDown } from '../../../ui/icons';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

interface Props {
  lesson?: string;
  detail?: string;
  onPress?(): void;
}

/** The book that the words come from; where there is an action, it leads to the other books. */
export const StudyBookCapsule = memo(function StudyBookCapsule({ lesson, detail, onPress }: Props) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const text = [lesson, detail].filter(Boolean).join(' · ');
  if (!text) return null;
  const line = (
    <Text
      numberOfLines={1}
      adjustsFontSizeToFit
      minimumFontScale={0.85}
      style={[styles.text, { color: colors.ink3 }]}
    >
      {text}
    </Text>
  );
  if (!onPress) return line;
  return (
    <Tap
      label={t('study.wordBooks')}
      value={detail || lesson}
      room={{ top: 10, bottom: 14, left: 8, right: 8 }}
      onPress={onPress}
      style={styles.row}
      pressedStyle={{ opacity: 0.7 }}
    >
      {line}
      <ChevronDown size={11} strokeWidth={2.4} color={colors.ink3} />
    </Tap>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  text: { maxWidth: 132, fontSize: 11, lineHeight: 15, fontWeight: '500' },
});
