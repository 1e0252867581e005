import { View } from 'react-native';
import type { KeyboardSpellingProgress } from '../../../core/records/progress';
import { useUiLocale } from '../../../i18n/uiLocale';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { GrowthCard } from '../kit/GrowthCard';
import { ProfileEmbeddedChips } from '../kit/ProfileChips';
import { ProfileSectionTitle } from '../kit/ProfileSectionTitle';

/** What the maker's Korean keyboard has seen the learner spell. */
export function KeyboardSpellingSection({ spelling }: { spelling: KeyboardSpellingProgress }) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const { independent, practicedWords, dueCount, weakCount } = spelling;
  const note = { fontSize: 11, lineHeight: 17, color: colors.ink3 };
  return (
    <View style={{ gap: 10 }}>
      <ProfileSectionTitle title={t('profile.keyboardSpelling.title')} />
      <GrowthCard>
        <ProfileEmbeddedChips
          items={[
            { value: independent, label: t('profile.keyboardSpelling.independent') },
            { value: practicedWords, label: t('profile.keyboardSpelling.words') },
          ]}
        />
        {dueCount !== undefined && weakCount !== undefined && (
          <>
            <ProfileEmbeddedChips
              items={[
                { value: dueCount, label: t('profile.keyboardSpelling.due') },
                { value: weakCount, label: t('profile.keyboardSpelling.weak') },
              ]}
            />
            <Text style={note}>{t('profile.keyboardSpelling.reviewNote')}</Text>
          </>
        )}
        <Text style={note}>{t('profile.keyboardSpelling.note')}</Text>
      </GrowthCard>
    </View>
  );
}
