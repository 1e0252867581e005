import { Image, StyleSheet, View } from 'react-native';
import { resolveImageUrl } from '../../../core/media/imageUrl';
import type { WordBook } from '../../../core/records/book';
import { newLanguageBookTitle } from '../../../i18n/contentTrees';
import { type Translate, useUiLocale } from '../../../i18n/uiLocale';
import { imageAddress } from '../../../platform/images';
import { tint } from '../../../ui/styleHelpers';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';
import { TickMark } from '../../../ui/TickMark';
import { fonts } from '../../../ui/theme/fonts';
import { radius } from '../../../ui/theme/scales';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

function detailOf({ totalWords, seriesName, volumeName }: WordBook, t: Translate): string {
  const words = totalWords ? t('onboarding.book.words', { count: totalWords }) : '';
  return [words, seriesName, seriesName && volumeName].filter(Boolean).join(' · ');
}

interface Props {
  book: WordBook;
  chosen: boolean;
  disabled?: boolean;
  onPress: () => void;
}

export function BookChoiceRow({ book, chosen, disabled, onPress }: Props) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const title = newLanguageBookTitle(book) || t('onboarding.book.unnamed');
  const detail = detailOf(book, t);
  const cover = resolveImageUrl(book.bookCover);
  const look = chosen
    ? { backgroundColor: tint(colors.accent, '29'), borderColor: colors.accent, borderWidth: 1.5 }
    : { backgroundColor: colors.glassBright, borderColor: colors.line, borderWidth: 0.6 };
  return (
    <Tap
      label={title}
      on={chosen}
      disabled={disabled}
      haptic="selection"
      onPress={onPress}
      room={0}
      style={[styles.row, look]}
      pressedStyle={{ opacity: 0.85 }}
    >
      {cover ? (
        <Image source={{ uri: imageAddress(cover) }} style={styles.cover} />
      ) : (
        <View style={[styles.cover, { backgroundColor: tint(colors.accent, '22') }]}>
          <Text style={[styles.letter, { color: colors.accentInk }]}>{[...title][0]}</Text>
        </View>
      )}
      <View style={{ flex: 1, gap: 3 }}>
        <Text numberOfLines={2} style={[styles.title, { color: colors.ink }]}>
          {title}
        </Text>
        {detail ? (
          <Text numberOfLines={1} style={[styles.detail, { color: colors.ink3 }]}>
            {detail}
          </Text>
        ) : null}
      </View>
      <TickMark isOn={chosen} fill={colors.accent} tick={colors.onAccent} ring={colors.inkFaint} />
    </Tap>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 80,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 10,
    paddingHorizontal: 12,
    borderRadius: radius.row,
  },
  cover: { width: 44, height: 58, borderRadius: 8, alignItems: 'center', justifyContent: 'center' },
  letter: { fontSize: 20, fontFamily: fonts.uiBold },
  title: { fontSize: 15, lineHeight: 21, fontFamily: fonts.uiBold },
  detail: { fontSize: 12.5, fontFamily: fonts.ui },
});
