import { StyleSheet, View } from 'react-native';
import { useLearningLanguage } from '../../../core/learningLanguage';
import type { LearningAids, PronunciationTip } from '../../../core/records/word';
import { useUiLocale } from '../../../i18n/uiLocale';
import { stripFurigana } from '../../../lang/japanese/furigana';
import { keepTogether } from '../../../ui/keepTogether';
import { Text } from '../../../ui/Text';
import { hairline } from '../../../ui/theme/scales';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { KoreanItemCard } from '../pieces/KoreanItemCard';
import { KoreanPronunciationHead } from '../pieces/KoreanPronunciationHead';
import { MergedGroup } from '../pieces/MergedGroup';
import { TextGroup } from './TextGroup';

/** A tip may be nothing but its text. */
export const readTip = (tip: PronunciationTip) => (typeof tip === 'string' ? { tip } : tip);

/** How to say and how to write the word. */
export function AidsSection({ aids }: { aids?: LearningAids }) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const tips = aids?.pronunciationTips ?? [];
  return (
    <>
      {tips.length > 0 && (
        <MergedGroup label={t('study.pronunciation')}>
          <KoreanItemCard style={styles.card}>
            {tips.map((tip, i) => (
              <View
                // biome-ignore lint/suspicious/noArrayIndexKey: tips have no names
                key={i}
                style={[
                  styles.row,
                  i < tips.length - 1 && { borderBottomWidth: hairline, borderBottomColor: colors.glassLine },
                ]}
              >
                <Tip tip={readTip(tip)} />
              </View>
            ))}
          </KoreanItemCard>
        </MergedGroup>
      )}
      {aids?.strokeOrderNote ? (
        <TextGroup label={t('study.strokeOrder')} text={aids.strokeOrderNote} />
      ) : null}
    </>
  );
}

function Tip({ tip: { point, tip, from, to, commonError } }: { tip: ReturnType<typeof readTip> }) {
  const { colors, fonts } = useAppTheme();
  const language = useLearningLanguage();
  return (
    <>
      {from && to ? (
        <KoreanPronunciationHead from={from} to={to} point={point} />
      ) : point ? (
        <Text lang={language} style={[styles.point, { color: colors.ink, fontFamily: fonts.contentMedium }]}>
          {stripFurigana(point)}
        </Text>
      ) : null}
      {tip ? <Text style={[styles.text, { color: colors.ink2 }]}>{keepTogether(tip)}</Text> : null}
      {commonError ? (
        <Text style={[styles.text, { color: colors.ink3 }]}>{keepTogether(commonError)}</Text>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  card: { paddingVertical: 2 },
  row: { gap: 3, paddingVertical: 10 },
  point: { fontSize: 15, lineHeight: 22 },
  text: { fontSize: 13, lineHeight: 20 },
});
