import { StyleSheet } from 'react-native';
import type { LearningAids } from '../../../core/records/word';
import { useUiLocale } from '../../../i18n/uiLocale';
import { stripFurigana } from '../../../lang/japanese/furigana';
import { Sparkles } from '../../../ui/icons';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { DetailRow, EmptyDetail } from '../kit';
import { KoreanChipFlow } from '../pieces/KoreanChipFlow';
import { KoreanItemCard } from '../pieces/KoreanItemCard';
import { MergedGroup } from '../pieces/MergedGroup';
import { TextGroup } from './TextGroup';
import { usageScenes } from './usageScenes';

export function ThaiMemorySection({ aids, memory }: { aids?: LearningAids; memory: string }) {
  const { t } = useUiLocale();
  const { colors, fonts } = useAppTheme();
  const scenes = usageScenes(aids);
  const tips = aids?.examTips ?? [];
  const { mnemonicImage: image, strokeOrderNote: writing } = aids ?? {};
  if (!memory && !image && !writing && scenes.length === 0 && tips.length === 0) {
    return <EmptyDetail icon={Sparkles} text={t('study.emptyMemory')} />;
  }
  return (
    <>
      {memory ? <TextGroup label={t('study.memory')} text={memory} /> : null}
      {image ? <TextGroup label={t('study.association')} text={image} /> : null}
      {scenes.length > 0 && (
        <MergedGroup label={t('study.usageScenes')}>
          <KoreanChipFlow items={scenes} />
        </MergedGroup>
      )}
      {writing ? <TextGroup label={t('study.thai.writing')} text={writing} /> : null}
      {tips.length > 0 && (
        <MergedGroup label={t('study.examTips')}>
          <KoreanItemCard>
            {tips.map(({ point, explanation, example }, i) => (
              <DetailRow key={point} divider={i > 0}>
                <Text style={[styles.point, { color: colors.ink }]}>{point}</Text>
                {explanation ? (
                  <Text style={[styles.text, { color: colors.ink2 }]}>{explanation}</Text>
                ) : null}
                {example ? (
                  <Text
                    lang="th"
                    style={[styles.text, { color: colors.accentInk, fontFamily: fonts.contentRegular }]}
                  >
                    {stripFurigana(example)}
                  </Text>
                ) : null}
              </DetailRow>
            ))}
          </KoreanItemCard>
        </MergedGroup>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  point: { fontSize: 14, lineHeight: 21, fontWeight: '700' },
  text: { fontSize: 13, lineHeight: 20 },
});
