import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLearningLanguage } from '../../../core/learningLanguage';
import type { ClassroomWordClass, Collocation, UsageDetails } from '../../../core/records/word';
import { useUiLocale } from '../../../i18n/uiLocale';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { CollocationRow } from '../examples/CollocationRow';
import { ExampleBlock } from '../examples/ExampleBlock';
import { KoreanGroup } from '../pieces/KoreanGroup';
import { KoreanItemCard } from '../pieces/KoreanItemCard';
import { HonorificLadder } from './HonorificLadder';
import { honorificLadder } from './honorifics';
import { KoreanRegisterCard } from './KoreanRegisterCard';

interface Props {
  word: string;
  sense?: ClassroomWordClass;
  collocations: Collocation[];
  footer?: ReactNode;
}

/** How the word is put to use. */
export function KoreanUsageSection({ word, sense, collocations, footer }: Props) {
  const { t } = useUiLocale();
  const usage = sense?.usageDetails ?? {};
  const levels = honorificLadder(word, usage.honorificForms);
  const particles = usage.commonParticles ?? [];
  const regions = usage.regionVariants ?? [];
  return (
    <>
      {collocations.length > 0 && (
        <KoreanGroup label={t('study.collocations')} hint={t('study.byFrequency')}>
          <KoreanItemCard style={styles.list}>
            {collocations.map(({ pattern, meaning }, i) => (
              <CollocationRow
                key={pattern}
                pattern={pattern}
                meaning={meaning}
                showsDivider={i < collocations.length - 1}
              />
            ))}
          </KoreanItemCard>
        </KoreanGroup>
      )}
      {levels.length > 0 && (
        <KoreanGroup label={t('study.honorifics')}>
          <HonorificLadder levels={levels} />
        </KoreanGroup>
      )}
      <Register {...usage.spokenVsWritten} />
      {particles.length > 0 && (
        <KoreanGroup label={t('study.particles')}>
          {particles.map((particle) => (
            <ParticleCard key={particle.particle} {...particle} />
          ))}
        </KoreanGroup>
      )}
      {regions.length > 0 && (
        <KoreanGroup label={t('study.regionVariants')}>
          <KoreanItemCard style={styles.regions}>
            {regions.map((variant) => (
              <RegionRow key={variant.region + variant.variant} {...variant} />
            ))}
          </KoreanItemCard>
        </KoreanGroup>
      )}
      {footer}
    </>
  );
}

function Register({ spoken, written, difference }: NonNullable<UsageDetails['spokenVsWritten']>) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  if (!spoken && !written && !difference) return null;
  return (
    <KoreanGroup label={t('study.register')}>
      {spoken || written ? (
        <View style={styles.registers}>
          {spoken ? (
            <KoreanRegisterCard label={t('study.spoken')} text={spoken} tintColor={colors.accentInk} />
          ) : null}
          {written ? (
            <KoreanRegisterCard label={t('study.written')} text={written} tintColor={colors.amberInk} />
          ) : null}
        </View>
      ) : null}
      {difference ? <Text style={[styles.text, { color: colors.ink2 }]}>{difference}</Text> : null}
    </KoreanGroup>
  );
}

type Particle = NonNullable<UsageDetails['commonParticles']>[number];

function ParticleCard({ particle, usage, example, exampleTranslation }: Particle) {
  const { colors, fonts } = useAppTheme();
  const language = useLearningLanguage();
  return (
    <KoreanItemCard style={styles.particle}>
      <View style={styles.head}>
        <View style={[styles.chip, { backgroundColor: colors.accentInk }]}>
          <Text
            lang={language}
            numberOfLines={1}
            style={[styles.chipText, { color: colors.onAccent, fontFamily: fonts.contentMedium }]}
          >
            {particle}
          </Text>
        </View>
        {usage ? <Text style={[styles.text, styles.grow, { color: colors.ink2 }]}>{usage}</Text> : null}
      </View>
      {example ? <ExampleBlock sentence={example} translation={exampleTranslation} /> : null}
    </KoreanItemCard>
  );
}

type Region = NonNullable<UsageDetails['regionVariants']>[number];

function RegionRow({ region, variant, note }: Region) {
  const { colors, fonts } = useAppTheme();
  const language = useLearningLanguage();
  return (
    <View style={styles.region}>
      <Text style={[styles.text, { color: colors.ink3 }]}>{region}</Text>
      <View style={styles.grow}>
        <Text
          lang={language}
          style={[styles.variant, { color: colors.ink, fontFamily: fonts.contentMedium }]}
        >
          {variant}
        </Text>
        {note ? <Text style={[styles.text, { color: colors.ink2 }]}>{note}</Text> : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  list: { paddingVertical: 3 },
  registers: { flexDirection: 'row', gap: 8 },
  text: { fontSize: 13, lineHeight: 20 },
  grow: { flex: 1, minWidth: 0 },
  particle: { gap: 9 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 9 },
  chip: { borderRadius: 9, paddingHorizontal: 9, paddingVertical: 3, maxWidth: '50%' },
  chipText: { fontSize: 14, lineHeight: 20 },
  regions: { gap: 8 },
  region: { flexDirection: 'row', gap: 10, alignItems: 'baseline' },
  variant: { fontSize: 15, lineHeight: 22 },
});
