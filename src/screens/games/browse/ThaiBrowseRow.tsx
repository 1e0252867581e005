import { useNavigation } from '@react-navigation/native';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademyText } from '../../../ui/AcademyText';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';
import { hairline } from '../../../ui/theme/scales';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { WordLine } from '../../../words/WordLine';
import { RowButtons, type RowProps } from './RowButtons';
import { ThaiWordPreview } from './ThaiWordPreview';

/** A Thai word with all that a beginner reads it by; open, it brings a sentence too. */
export const ThaiBrowseRow = memo((props: RowProps) => {
  const { item, isOpen, isOwnText, onReveal } = props;
  const { systemWordId: wordId, word, reading, translation, status } = item;
  const navigation = useNavigation();
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const fold = t(isOpen ? 'study.thai.collapse' : 'study.thai.expand');
  return (
    <View style={[styles.row, { borderBottomColor: colors.line }]}>
      <View style={styles.line}>
        <Tap
          hint={t(isOpen ? 'study.quick.returnToWord' : 'study.quick.reveal')}
          expanded={isOpen}
          haptic="selection"
          onPress={() => onReveal(item)}
          style={styles.body}
          pressedStyle={{ opacity: 0.6 }}
        >
          <WordLine word={word} reading={reading} />
          <AcademyText
            localize={!isOwnText}
            contentLocale={item.contentLocale}
            style={[styles.meaning, { color: colors.ink2 }]}
          >
            {translation || t('study.noGloss')}
          </AcademyText>
          <Text style={[styles.status, { color: colors.ink3 }]}>
            {`${t(`study.quick.${status}`)} · ${fold}`}
          </Text>
        </Tap>
        <RowButtons {...props} />
      </View>
      {isOpen && wordId && (
        <ThaiWordPreview wordId={wordId} onDetails={() => navigation.navigate('WordDetail', { wordId })} />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  row: { borderBottomWidth: hairline, paddingVertical: 8, gap: 8 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  body: { flex: 1, minWidth: 0, minHeight: 48, justifyContent: 'center', gap: 2 },
  meaning: { fontSize: 13, lineHeight: 19 },
  status: { fontSize: 11, lineHeight: 16 },
});
