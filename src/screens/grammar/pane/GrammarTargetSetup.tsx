import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademyText } from '../../../ui/AcademyText';
import { BookOpen } from '../../../ui/icons';
import { academyCard } from '../../../ui/styleHelpers';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import type { GrammarTargetCategory } from './paneCourse';
import { TargetChoice } from './TargetChoice';

interface Props {
  categories: readonly GrammarTargetCategory[];
  onChoose(categoryId: string): void;
}

const EYEBROW = 'CHOOSE GRAMMAR';

/** Asks what to learn, while nothing is chosen. */
export function GrammarTargetSetup({ categories, onChoose }: Props) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  return (
    <View style={[academyCard(colors), styles.card]}>
      <BookOpen size={30} color={colors.accentInk} />
      <AcademyText style={[styles.eyebrow, { color: colors.ink3 }]}>{EYEBROW}</AcademyText>
      <AcademyText role="heading" style={[styles.title, { color: colors.ink }]}>
        {t('grammar.pickYourTarget')}
      </AcademyText>
      <AcademyText style={[styles.text, { color: colors.ink2 }]}>
        {t('grammar.pickYourTargetSub')}
      </AcademyText>
      {categories.map((category) => (
        <TargetChoice
          key={category.id}
          category={category}
          selected={false}
          onPress={() => onChoose(category.id)}
        />
      ))}
      <AcademyText style={[styles.tip, { color: colors.ink3 }]}>{t('grammar.pickYourTargetTip')}</AcademyText>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { padding: 18, gap: 10 },
  eyebrow: { fontSize: 11, letterSpacing: 1, fontWeight: '700' },
  title: { fontSize: 19, lineHeight: 27, fontWeight: '900' },
  text: { fontSize: 14, lineHeight: 21 },
  tip: { fontSize: 12, lineHeight: 18 },
});
