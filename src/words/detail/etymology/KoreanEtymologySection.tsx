import { StyleSheet, View } from 'react-native';
import type { ClassroomWordClass } from '../../../core/records/word';
import { useUiLocale } from '../../../i18n/uiLocale';
import { stripFurigana } from '../../../lang/japanese/furigana';
import { keepTogether } from '../../../ui/keepTogether';
import { tint } from '../../../ui/styleHelpers';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { LabeledValue } from '../examples/LabeledValue';
import { TextGroup } from '../memory/TextGroup';
import { KoreanGroup } from '../pieces/KoreanGroup';
import { splitOrigin } from './etymologyTexts';
import { WordBreakdown } from './WordBreakdown';

/** Where the word comes from. */
export function KoreanEtymologySection({ word, sense }: { word: string; sense?: ClassroomWordClass }) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const { origin, loanSource, evolution, culturalNote, components = [] } = sense?.etymology ?? {};
  const { category, detail } = origin ? splitOrigin(origin) : {};
  return (
    <>
      {components && components.length > 0 && (
        <WordBreakdown word={word} components={components} translation={sense?.translation} />
      )}
      {origin || loanSource ? (
        <KoreanGroup label={t('study.source')} badge={category}>
          {detail ? <Text style={[styles.text, { color: colors.ink }]}>{keepTogether(detail)}</Text> : null}
          {loanSource ? <LabeledValue k={t('study.loanword')} v={loanSource} /> : null}
        </KoreanGroup>
      ) : null}
      {evolution ? <TextGroup label={t('study.evolution')} text={evolution} /> : null}
      {culturalNote ? (
        <View style={[styles.culture, { backgroundColor: tint(colors.amber, '1F') }]}>
          <Text style={[styles.title, { color: colors.amberInk }]}>{t('study.culture')}</Text>
          <Text style={[styles.text, { color: colors.ink2 }]}>
            {keepTogether(stripFurigana(culturalNote))}
          </Text>
        </View>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  text: { fontSize: 14, lineHeight: 22 },
  culture: { borderRadius: 14, paddingHorizontal: 14, paddingVertical: 11, gap: 3 },
  title: { fontSize: 13, lineHeight: 19, fontWeight: '700' },
});
