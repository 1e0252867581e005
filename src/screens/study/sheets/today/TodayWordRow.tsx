/*
 * Renders one word of the day's list as a tappable row with its number, text, meaning and a status
 * badge. The badge is worked out from the entry's status and the theme, and its text also serves
 * as the row's accessibility value. The row holds no state: whether it can be tapped, and what a
 * tap does, is up to the parent.
 */
import { StyleSheet, View } from 'react-native';
import { getLearningLanguage } from '../../../../core/learningLanguage';
import type { MessageKey } from '../../../../i18n/messages';
import { useUiLocale } from '../../../../i18n/uiLocale';
import { meaningsOf } from '../../../../learning/forms/meaningsOf';
import { mutedRed } from '../../../../learning/reviews/tiers';
import { sheetPalette, useSheetColors } from '../../../../ui/sheet/sheetPalette';
import { rowPressedFill } from '../../../../ui/styleHelpers';
import { Tap } from '../../../../ui/Tap';
import { Text } from '../../../../ui/Text';
import type { ThemeColors } from '../../../../ui/theme/colors';
import { hairline } from '../../../../ui/theme/scales';
import { useAppTheme } from '../../../../ui/theme/useAppTheme';
import { handwritingDisplayText } from '../../../../writing/recognition/handwritingText';
import type { TodayEntry } from './todayEntry';

interface Props {
  entry: TodayEntry;
  /**
   * The first row has no line above it; the others draw their own top hairline.
   */
  isFirst: boolean;
  disabled: boolean;
  onPress(): void;
}

/**
 * The label is a message key, translated where it is used, so that choosing a badge needs no
 * locale.
 */
interface Badge {
  label: MessageKey;
  ink: string;
  fill: string;
}

/**
 * Being current outranks the status: a word that was already answered but is on screen again is
 * marked as current.
 */
function badgeOf({ current, statusKey }: TodayEntry, colors: ThemeColors, isDark: boolean): Badge {
  if (current)
    return { label: 'study.todayList.krCurrent', ink: sheetPalette.cream, fill: sheetPalette.sage };
  switch (statusKey) {
    // Done and learned share one badge, so the row does not tell a tested word from one that was
    // only learned.
    case 'study.wordList.done':
    case 'study.wordList.learned':
      return { label: 'study.todayList.krLearned', ink: colors.greenInk, fill: colors.greenSoft };
    case 'study.wordList.retry':
      return { label: 'study.wordList.retry', ink: mutedRed(isDark), fill: 'rgba(168,93,85,0.12)' };
    case 'study.wordList.pendingReview':
      return { label: 'study.wordKind.review', ink: colors.amberInk, fill: 'rgba(188,138,47,0.14)' };
    // Any other status falls back to the neutral pending badge, so a status key added later shows
    // as pending until it gets its own case.
    default:
      return { label: 'study.todayList.krPending', ink: colors.ink3, fill: colors.glassLine };
  }
}

export function TodayWordRow({ entry, isFirst, disabled, onPress }: Props) {
  const { colors, fonts, isDark } = useAppTheme();
  const { t } = useUiLocale();
  const { lineSoft, sageInk } = useSheetColors();
  const { word, ordinal, current, kind } = entry;
  const badge = badgeOf(entry, colors, isDark);
  // Used for the visible word and for the start of the accessibility label, so the two agree.
  const text = handwritingDisplayText(word.word);
  // The operators skip empty strings as well as missing values: a blank translation falls back to
  // the meanings of the word classes, and if those are empty too, to the text for a missing gloss.
  const meaning = word.translation || meaningsOf(word.classes) || t('study.noGloss');
  return (
    <Tap
      label={[text, t(`study.wordKind.${kind}`), meaning].join('，')}
      value={t(badge.label)}
      current={current}
      disabled={disabled}
      onPress={onPress}
      style={[styles.row, !isFirst && { borderTopWidth: hairline, borderTopColor: lineSoft }]}
      pressedStyle={rowPressedFill(isDark)}
    >
      <Text style={[styles.ordinal, { color: colors.ink3, fontFamily: fonts.latin }]}>
        {String(ordinal).padStart(2, '0')}
      </Text>
      <Text
        lang={getLearningLanguage()}
        numberOfLines={1}
        style={[styles.word, { color: current ? sageInk : colors.ink, fontFamily: fonts.content }]}
      >
        {text}
      </Text>
      <Text numberOfLines={1} style={[styles.meaning, { color: colors.ink3 }]}>
        {meaning}
      </Text>
      <View style={[styles.badge, { backgroundColor: badge.fill }]}>
        <Text style={[styles.badgeText, { color: badge.ink }]}>{t(badge.label)}</Text>
      </View>
    </Tap>
  );
}

/**
 * The word does not shrink but stops at 52% of the width. The meaning takes the room that is left,
 * and its minimum width of 0 lets a long one be cut to a single line instead of pushing the badge
 * out.
 */
const styles = StyleSheet.create({
  row: { minHeight: 50, paddingHorizontal: 14, flexDirection: 'row', alignItems: 'center', gap: 10 },
  ordinal: { width: 20, fontSize: 12, fontVariant: ['tabular-nums'] },
  word: { flexShrink: 0, maxWidth: '52%', fontSize: 16, lineHeight: 22 },
  meaning: { flex: 1, minWidth: 0, fontSize: 12.5, lineHeight: 18 },
  badge: { borderRadius: 8, paddingHorizontal: 8, paddingVertical: 3 },
  badgeText: { fontSize: 11, lineHeight: 15, fontWeight: '700' },
});
