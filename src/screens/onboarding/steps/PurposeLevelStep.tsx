/*
 * Asks two questions on one page: the purposes, of which several or none may be chosen, and the
 * level, which holds one value. The texts depend on the learning language as well as on the key,
 * so the option lists hold keys and looks but no wording. The answers live in the parent's state,
 * and each tap sends just the changed field through onChange. The line at the bottom is built from
 * the chosen level in the same way as the one in planRows, so the learner meets it again in the
 * plan.
 */
import { StyleSheet, View } from 'react-native';
import { getLearningLanguage } from '../../../core/learningLanguage';
import type { OnboardingLevel, OnboardingPurpose } from '../../../courses/learningGoals';
import { useUiLocale } from '../../../i18n/uiLocale';
import { BadgeCheck, Briefcase, Flag, Headphones, type Icon, Luggage } from '../../../ui/icons';
import { Text } from '../../../ui/Text';
import { fonts } from '../../../ui/theme/fonts';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { ChoiceCard } from './ChoiceCard';
import { levelSubtitleKey, levelTitleKey, purposeSubtitleKey, purposeTitleKey } from './goalTexts';
import { SelectionMark } from './SelectionMark';
import { StepHeader } from './StepHeader';
import type { StepProps } from './stepProps';
import { TintedBox } from './TintedBox';

/**
 * Each name is used as a key into the theme's colours, so it must exist there.
 */
type Tone = 'accent' | 'blue' | 'green' | 'olive' | 'amber' | 'inkFaint';

/**
 * Listed in the order of the cards. A tone shows only while its card is not chosen, since a chosen
 * one takes the accent; for media the two are the same, so there the card's look and the mark
 * alone show the choice.
 */
const PURPOSE_OPTIONS: { key: OnboardingPurpose; icon: Icon; tone: Tone }[] = [
  { key: 'media', icon: Headphones, tone: 'accent' },
  { key: 'jlpt', icon: BadgeCheck, tone: 'blue' },
  { key: 'travel', icon: Luggage, tone: 'green' },
  { key: 'career', icon: Briefcase, tone: 'olive' },
];

/**
 * The badge is only drawn; the state and the texts go by the key.
 */
const LEVEL_OPTIONS: { key: OnboardingLevel; badge: string; tone: Tone }[] = [
  { key: 'zero', badge: '0', tone: 'inkFaint' },
  { key: 'kana', badge: 'A', tone: 'accent' },
  { key: 'mid', badge: 'B', tone: 'blue' },
  { key: 'high', badge: 'C', tone: 'amber' },
];

/**
 * Returns a new array and leaves the old one untouched, so that React can see the change. From
 * media and travel, tapping media leaves travel, and tapping career gives media, travel, career.
 * The order is that of the taps, not of the cards, and removing the last purpose gives an empty
 * list.
 */
const toggled = (purposes: string[], key: string) =>
  purposes.includes(key) ? purposes.filter((one) => one !== key) : [...purposes, key];

/** Why somebody learns, and how far they are. */
export function PurposeLevelStep({ state, onChange }: StepProps) {
  const { t, locale } = useUiLocale();
  const { colors } = useAppTheme();
  // The language being learned, which picks the wording; locale is that of the interface and
  // decides the comma.
  const code = getLearningLanguage();
  const language = t(`language.${code}`);
  // Every interface language but English gets the full-width comma.
  const comma = locale === 'en' ? ', ' : '，';
  return (
    <>
      <StepHeader
        title={t('onboarding.purpose.title', { language })}
        subtitle={t('onboarding.purpose.lead')}
      />
      <View style={styles.purposes}>
        {PURPOSE_OPTIONS.map(({ key, icon: PurposeIcon, tone }) => {
          const chosen = state.purposes.includes(key);
          // Used for both the icon and its box, so the two cannot differ.
          const color = colors[chosen ? 'accent' : tone];
          const title = t(purposeTitleKey(key, code));
          return (
            <ChoiceCard
              key={key}
              label={title}
              chosen={chosen}
              onPress={() => onChange({ purposes: toggled(state.purposes, key) })}
              style={styles.purpose}
            >
              <View style={styles.top}>
                <TintedBox color={color}>
                  <PurposeIcon size={20} color={color} />
                </TintedBox>
                <SelectionMark chosen={chosen} />
              </View>
              <Text numberOfLines={2} style={[styles.purposeTitle, { color: colors.ink }]}>
                {title}
              </Text>
              <Text numberOfLines={3} style={[styles.purposeDetail, { color: colors.ink3 }]}>
                {t(purposeSubtitleKey(key, code))}
              </Text>
            </ChoiceCard>
          );
        })}
      </View>
      <Text role="heading" aria-level={2} style={[styles.section, { color: colors.ink }]}>
        {t('onboarding.tour.levelHeader', { language })}
      </Text>
      <View style={styles.levels}>
        {LEVEL_OPTIONS.map(({ key, badge, tone }) => {
          // Tapping the chosen level sends the same value again, so unlike a purpose it cannot be
          // taken back, only replaced.
          const chosen = state.level === key;
          const color = colors[chosen ? 'accent' : tone];
          // The narrow card prints the title alone. The subtitle goes into the card's label and,
          // for the chosen level, into the line at the bottom.
          const title = t(levelTitleKey(key, code));
          return (
            <ChoiceCard
              key={key}
              label={[title, t(levelSubtitleKey(key, code))].join(comma)}
              chosen={chosen}
              onPress={() => onChange({ level: key })}
              borderRadius={18}
              style={styles.level}
            >
              <TintedBox color={color} size={34}>
                <Text style={{ fontSize: 16, fontFamily: fonts.latinBold, color }}>{badge}</Text>
              </TintedBox>
              <Text numberOfLines={2} style={[styles.levelTitle, { color: colors.ink }]}>
                {title}
              </Text>
            </ChoiceCard>
          );
        })}
      </View>
      <View style={styles.hint}>
        <Flag size={15} color={colors.accentInk} />
        <Text style={[styles.hintText, { color: colors.ink2 }]}>
          {t('onboarding.tour.starterFrom', { detail: t(levelSubtitleKey(state.level, code)) })}
        </Text>
      </View>
    </>
  );
}

/**
 * The purposes wrap in pairs through their 45% basis, while the levels share one row in equal
 * parts, hence their small gap and side padding.
 */
const styles = StyleSheet.create({
  purposes: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  purpose: { flexGrow: 1, flexBasis: '45%', padding: 13, minHeight: 118 },
  top: { flexDirection: 'row', justifyContent: 'space-between', marginBottom: 10 },
  purposeTitle: { fontSize: 15, lineHeight: 20, fontFamily: fonts.uiBold },
  purposeDetail: { fontSize: 12, lineHeight: 17, marginTop: 3, fontFamily: fonts.ui },
  section: { fontSize: 16, marginTop: 6, fontFamily: fonts.uiBold },
  levels: { flexDirection: 'row', gap: 6 },
  level: { flex: 1, alignItems: 'center', gap: 8, paddingVertical: 12, paddingHorizontal: 2 },
  levelTitle: {
    fontSize: 12.5,
    lineHeight: 16,
    maxWidth: '100%',
    textAlign: 'center',
    fontFamily: fonts.uiMedium,
  },
  hint: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  hintText: { flex: 1, fontSize: 13, lineHeight: 18, fontFamily: fonts.ui },
});
