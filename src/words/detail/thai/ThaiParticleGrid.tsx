import { Pressable, StyleSheet } from 'react-native';
import type { MessageKey } from '../../../i18n/messages';
import { useUiLocale } from '../../../i18n/uiLocale';
import { Info } from '../../../ui/icons';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { KoreanGroup } from '../pieces/KoreanGroup';
import { KoreanItemCard } from '../pieces/KoreanItemCard';
import { usePlayAloud } from '../playDetailAudio';
import { CellGrid } from './CellGrid';
import { ThaiCallout } from './ThaiCallout';

const PARTICLES: [word: string, roman: string, labelKey: MessageKey][] = [
  ['ครับ', 'kráp', 'study.thai.male'],
  ['ค่ะ', 'kâ', 'study.thai.femaleStatement'],
  ['คะ', 'ká', 'study.thai.femaleQuestion'],
];

/** The words that make a sentence polite. */
export function ThaiParticleGrid() {
  const { t } = useUiLocale();
  const { colors, fonts } = useAppTheme();
  const play = usePlayAloud();
  return (
    <>
      <KoreanGroup label={t('study.thai.particles')} hint={t('study.thai.particlesAside')}>
        <CellGrid columns={3}>
          {PARTICLES.map(([word, roman, labelKey]) => (
            <Pressable key={word} role="button" onPress={() => play(word)}>
              <KoreanItemCard style={styles.cell}>
                <Text
                  numberOfLines={1}
                  adjustsFontSizeToFit
                  style={[styles.small, styles.label, { color: colors.ink3 }]}
                >
                  {t(labelKey)}
                </Text>
                <Text lang="th" style={[styles.word, { color: colors.ink, fontFamily: fonts.contentMedium }]}>
                  {word}
                </Text>
                <Text style={[styles.small, { color: colors.accentInk, fontFamily: fonts.latin }]}>
                  {roman}
                </Text>
              </KoreanItemCard>
            </Pressable>
          ))}
        </CellGrid>
      </KoreanGroup>
      <ThaiCallout
        kind="amber"
        icon={Info}
        title={t('study.thai.note')}
        text={t('study.thai.particlesNote')}
      />
    </>
  );
}

const styles = StyleSheet.create({
  cell: { alignItems: 'center', paddingHorizontal: 6, paddingVertical: 9 },
  small: { fontSize: 11, lineHeight: 16 },
  label: { alignSelf: 'stretch', textAlign: 'center' },
  word: { fontSize: 20, lineHeight: 34 },
});
