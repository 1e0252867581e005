import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { StarterLetter } from '../../../courses/starter/letters/letterRecords';
import { useUiLocale } from '../../../i18n/uiLocale';
import { Check } from '../../../ui/icons';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

interface Props {
  letter: StarterLetter;
  /** With the second form of the letter. */
  showsSub: boolean;
  isSelected: boolean;
  isLearned: boolean;
  isSpeaking: boolean;
  onPress(letter: StarterLetter): void;
}

export const ChartCell = memo(function ChartCell(props: Props) {
  const { letter, showsSub, isSelected, isLearned, isSpeaking, onPress } = props;
  const { colors, fonts } = useAppTheme();
  const { t } = useUiLocale();
  const { main, sub, r } = letter;
  const [ink, faint] = isSelected ? [colors.onAccent, colors.onAccent] : [colors.ink, colors.ink3];
  return (
    <Tap
      label={t('starter.chartCellA11y', { display: main, roman: r })}
      on={isSelected}
      haptic="selection"
      room={0}
      onPress={() => onPress(letter)}
      pressedStyle={{ opacity: 0.84 }}
      style={[
        styles.cell,
        isSelected
          ? { backgroundColor: colors.accent, borderColor: colors.accent }
          : { backgroundColor: colors.academyPaper, borderColor: colors.academyLine },
        isSpeaking && { opacity: 0.84 },
      ]}
    >
      <Text
        numberOfLines={1}
        adjustsFontSizeToFit
        style={[styles.main, { color: ink, fontFamily: fonts.contentBlack }]}
      >
        {main}
      </Text>
      {showsSub && sub !== main && (
        <Text numberOfLines={1} style={[styles.small, { color: faint, fontFamily: fonts.content }]}>
          {sub}
        </Text>
      )}
      {/* A Latin letter is its own romanisation. */}
      {!(showsSub && r === sub) && (
        <Text numberOfLines={1} style={[styles.small, { color: faint }]}>
          {r}
        </Text>
      )}
      {isLearned && (
        <View style={[styles.badge, { backgroundColor: isSelected ? colors.onAccent : colors.accent }]}>
          <Check size={8} strokeWidth={3.4} color={isSelected ? colors.accent : colors.onAccent} />
        </View>
      )}
    </Tap>
  );
});

const styles = StyleSheet.create({
  cell: {
    flex: 1,
    minHeight: 64,
    borderRadius: 14,
    borderWidth: 0.6,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 6,
    paddingHorizontal: 2,
  },
  main: { fontSize: 23, lineHeight: 30 },
  small: { fontSize: 11, lineHeight: 15 },
  badge: {
    position: 'absolute',
    top: 5,
    right: 5,
    width: 14,
    height: 14,
    borderRadius: 7,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
