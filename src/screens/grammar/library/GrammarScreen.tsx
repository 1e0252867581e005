import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useLearningLanguage } from '../../../core/learningLanguage';
import type { GrammarCategory } from '../../../core/records/grammar';
import { twoDigits } from '../../../core/twoDigits';
import { useUiLocale } from '../../../i18n/uiLocale';
import { useGrammarCategories } from '../../../lessons/grammar/useGrammar';
import { StampTile } from '../../../lessons/kit/StampTile';
import { AcademyText } from '../../../ui/AcademyText';
import { Grid } from '../../../ui/Grid';
import { HeaderButton } from '../../../ui/HeaderButton';
import { ChevronRight, Search } from '../../../ui/icons';
import { Num } from '../../../ui/Num';
import { academyCard, tint } from '../../../ui/styleHelpers';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { cardMark } from '../categoryMark';
import { LibraryPage } from './LibraryPage';

const inOrder = (categories: readonly GrammarCategory[]) =>
  [...categories].sort((a, b) => a.sortOrder - b.sortOrder || a.name.localeCompare(b.name));

/** The categories of the grammar library. */
export function GrammarScreen() {
  const { t } = useUiLocale();
  const { navigate } = useNavigation();
  const answer = useGrammarCategories();
  const count = answer.data?.length ?? 0;
  return (
    <LibraryPage
      title={t('study.grammarLibrary')}
      meta={count > 0 ? t('study.grammarLibraryMeta', { count }) : t('study.grammarLibraryEmptyMeta')}
      right={
        <HeaderButton
          icon={Search}
          accessibilityLabel={t('study.searchGrammar')}
          onPress={() => navigate('GlobalSearch', { scope: 'grammar' })}
        />
      }
      answer={answer}
      loading={t('study.loadingGrammarCatalog')}
      empty={t('study.noGrammarCategories')}
    >
      {(categories) => (
        <Grid columns={2}>
          {inOrder(categories).map((category, i) => (
            <CategoryCard key={category.id} category={category} number={i + 1} />
          ))}
        </Grid>
      )}
    </LibraryPage>
  );
}

function CategoryCard({ category, number }: { category: GrammarCategory; number: number }) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const { navigate } = useNavigation();
  const language = useLearningLanguage();
  const { id, name, nameEn, nameJa, description } = category;
  const color = number % 2 === 1 ? colors.blueInk : colors.amberInk;
  const other = [nameJa, nameEn].find((text) => text && text !== name);
  return (
    <Tap
      label={t('study.enterNamed', { name })}
      onPress={() => navigate('GrammarSub', { categoryId: id, title: name })}
      style={[academyCard(colors), styles.card]}
    >
      <View style={styles.head}>
        <StampTile mark={cardMark(category, language)} color={color} bg={tint(color, '1f')} />
        <Num style={[styles.number, { color: colors.ink3 }]}>{twoDigits(number)}</Num>
      </View>
      <AcademyText
        numberOfLines={1}
        adjustsFontSizeToFit
        minimumFontScale={0.65}
        style={[styles.name, { color: colors.ink }]}
      >
        {name}
      </AcademyText>
      {other && (
        <Text
          numberOfLines={1}
          adjustsFontSizeToFit
          minimumFontScale={0.8}
          style={[styles.small, { color: colors.ink3 }]}
        >
          {other}
        </Text>
      )}
      <AcademyText numberOfLines={3} style={[styles.about, { color: colors.ink2 }]}>
        {description || nameEn || t('study.viewCategoryThemes')}
      </AcademyText>
      <View style={styles.foot}>
        <AcademyText style={[styles.enter, { color }]}>{t('study.enterLearn')}</AcademyText>
        <ChevronRight size={14} strokeWidth={2.6} color={color} />
      </View>
    </Tap>
  );
}

const styles = StyleSheet.create({
  card: { padding: 14, gap: 4, minHeight: 190 },
  head: { flexDirection: 'row', justifyContent: 'space-between', marginBottom: 6 },
  number: { fontSize: 12 },
  name: { fontSize: 16, lineHeight: 23, fontWeight: '800' },
  small: { fontSize: 12, lineHeight: 17 },
  about: { fontSize: 13, lineHeight: 19 },
  foot: { flexDirection: 'row', alignItems: 'center', gap: 2, marginTop: 'auto', paddingTop: 4 },
  enter: { fontSize: 13, fontWeight: '700' },
});
