import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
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
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  return (
    <View style={[styles.row, { borderBottomColor: colors.line }]}>
      <Tap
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
            {item.translation || t('study.noGloss')}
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
  body: { flex: 1, minWidth: 0, height: 48, justifyContent: 'center' },
  meaning: { fontSize: 14, lineHeight: 20, fontWeight: '700' },
});
