import { useNavigation, useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { AcademyRoutes } from '../../../core/routes';
import { twoDigits } from '../../../core/twoDigits';
import { useUiLocale } from '../../../i18n/uiLocale';
import { useGrammarSubcategories } from '../../../lessons/grammar/useGrammar';
import { useMemberPage } from '../../../lessons/kit/useMemberPage';
import { AcademyText } from '../../../ui/AcademyText';
import { ChevronRight } from '../../../ui/icons';
import { Num } from '../../../ui/Num';
import { academyCard } from '../../../ui/styleHelpers';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { LibraryPage } from './LibraryPage';

/** The topics of one category. */
export function GrammarSubScreen() {
  const { categoryId, title } = useRoute().params as AcademyRoutes['GrammarSub'];
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const { navigate } = useNavigation();
  const openForMembers = useMemberPage();
  const answer = useGrammarSubcategories(categoryId);
  return (
    <LibraryPage
      title={title || t('study.grammarCategory')}
      meta={t('study.categoryMeta', { count: answer.data?.length ?? 0 })}
      answer={answer}
      loading={t('study.loadingCategories')}
      empty={t('study.noSubcategories')}
    >
      {(topics) =>
        topics.map(({ id, name, nameEn, nameJa, description }, i) => (
          <Tap
            key={id}
            label={t('study.enterNamed', { name })}
            onPress={() =>
              openForMembers(() => navigate('GrammarChapters', { subcategoryId: id, title: name }))
            }
            style={[academyCard(colors), styles.row]}
          >
            <Num style={[styles.number, { color: colors.blueInk }]}>{twoDigits(i + 1)}</Num>
            <View style={styles.texts}>
              <View style={styles.names}>
                <AcademyText numberOfLines={2} style={[styles.name, { color: colors.ink }]}>
                  {name}
                </AcademyText>
                {nameJa && (
                  <Text numberOfLines={1} style={[styles.other, { color: colors.ink3 }]}>
                    {nameJa}
                  </Text>
                )}
              </View>
              <AcademyText style={[styles.about, { color: colors.ink2 }]}>
                {description || nameEn || t('study.viewAllChapters')}
              </AcademyText>
            </View>
            <ChevronRight size={17} color={colors.ink3} />
          </Tap>
        ))
      }
    </LibraryPage>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 14 },
  number: { fontSize: 15, minWidth: 22 },
  texts: { flex: 1, minWidth: 0, gap: 2 },
  names: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 8 },
  name: { fontSize: 15, lineHeight: 22, fontWeight: '800', flexShrink: 1 },
  other: { fontSize: 12, flexShrink: 1 },
  about: { fontSize: 13, lineHeight: 19 },
});
