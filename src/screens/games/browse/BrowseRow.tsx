import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { getLearningLanguage } from '../../../core/learningLanguage';
import { learningContent } from '../../../i18n/learningContent';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademyText } from '../../../ui/AcademyText';
import { Tap } from '../../../ui/Tap';
import { hairline } from '../../../ui/theme/scales';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { WordText } from '../../../words/WordLine';
import { RowButtons, type RowProps } from './RowButtons';

/** A word that turns into its meaning and back. */
export const BrowseRow = memo((props: RowProps) => {
  const { item, isOpen, isOwnText, onReveal } = props;
  const { t, locale } = useUiLocale();
  const { colors } = useAppTheme();
  const meaning = item.translation || t('study.noGloss');
  const heard = isOwnText
    ? meaning
    : learningContent(meaning, locale, getLearningLanguage(), item.contentLocale);
  return (
    <View style={[styles.row, { borderBottomColor: colors.line }]}>
      <Tap
        // The meaning alone would not tell whose it is.
        label={isOpen ? `${item.word}, ${heard}` : undefined}
        hint={t(isOpen ? 'study.quick.returnToWord' : 'study.quick.reveal')}
        haptic="selection"
        onPress={() => onReveal(item)}
        style={styles.body}
        pressedStyle={{ opacity: 0.6 }}
      >
        {isOpen ? (
          <AcademyText
            localize={!isOwnText}
            contentLocale={item.contentLocale}
            numberOfLines={2}
            style={[styles.meaning, { color: colors.accentInk }]}
          >
            {meaning}
          </AcademyText>
        ) : (
          <WordText>{item.word}</WordText>
        )}
      </Tap>
      <RowButtons {...props} />
    </View>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    borderBottomWidth: hairline,
    paddingVertical: 3,
  },
  body: { flex: 1, minWidth: 0, minHeight: 48, justifyContent: 'center' },
  meaning: { fontSize: 14, lineHeight: 20, fontWeight: '700' },
});
