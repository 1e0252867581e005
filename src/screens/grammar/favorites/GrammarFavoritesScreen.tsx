import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { Fragment, useCallback, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useLearningLanguage } from '../../../core/learningLanguage';
import {
  type GrammarFavorite,
  readGrammarFavorites,
  toggleGrammarFavorite,
} from '../../../courses/grammar/favorites';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademyRouteHairline } from '../../../lessons/kit/AcademyRouteHairline';
import { AcademyRouteListCard } from '../../../lessons/kit/AcademyRouteListCard';
import { AcademySubpageHeader } from '../../../lessons/kit/AcademySubpageHeader';
import { AcademyText } from '../../../ui/AcademyText';
import { Button } from '../../../ui/Button';
import { EmptyState } from '../../../ui/EmptyState';
import { Bookmark, Info } from '../../../ui/icons';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { FavoriteRow } from './FavoriteRow';
import { LevelChips } from './LevelChips';
import { ALL_LEVELS } from './levels';
import { useCurrentTexts } from './useCurrentTexts';

const LEAST_BOTTOM = 10;

/** The bookmarked chapters, the newest first. */
export function GrammarFavoritesScreen() {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const { top, bottom } = useSafeAreaInsets();
  const { navigate } = useNavigation();
  const language = useLearningLanguage();
  const [favorites, setFavorites] = useState<GrammarFavorite[]>(() => readGrammarFavorites(language));
  const [level, setLevel] = useState(ALL_LEVELS);
  // Read again, because the reader may have changed them.
  useFocusEffect(useCallback(() => setFavorites(readGrammarFavorites(language)), [language]));
  const shown = useCurrentTexts(favorites).filter(
    ({ difficulty }) => level === ALL_LEVELS || difficulty === level,
  );
  const review = () =>
    navigate('ReviewSession', { lang: language, scope: 'grammar', title: t('grammar.reviewTitle') });

  return (
    <View style={[styles.fill, { paddingTop: top }]}>
      <AcademySubpageHeader
        title={t('grammar.favorites')}
        meta={t('grammar.nChapters', { n: favorites.length })}
      />
      {favorites.length === 0 ? (
        <View style={styles.page}>
          <EmptyState
            icon={Bookmark}
            title={t('grammar.favoritesEmpty')}
            body={t('grammar.favoritesEmptyBody')}
            actionLabel={t('grammar.favReview')}
            onAction={review}
          />
        </View>
      ) : (
        <>
          <ScrollView style={styles.fill} contentContainerStyle={styles.page}>
            <LevelChips favorites={favorites} chosen={level} onChoose={setLevel} />
            {shown.length > 0 && (
              <AcademyRouteListCard colors={colors}>
                {shown.map((favorite, i) => (
                  <Fragment key={favorite.id}>
                    {i > 0 && <AcademyRouteHairline colors={colors} />}
                    <FavoriteRow
                      favorite={favorite}
                      onOpen={() =>
                        navigate('GrammarReader', { chapterId: favorite.id, title: favorite.title })
                      }
                      onRemove={() => setFavorites(toggleGrammarFavorite(language, favorite, false))}
                    />
                  </Fragment>
                ))}
              </AcademyRouteListCard>
            )}
            <View style={styles.hint}>
              <Info size={15} color={colors.ink3} />
              <AcademyText style={[styles.hintText, { color: colors.ink3 }]}>
                {t('grammar.favHint')}
              </AcademyText>
            </View>
          </ScrollView>
          <View style={[styles.footer, { paddingBottom: Math.max(bottom, LEAST_BOTTOM) }]}>
            <Button label={t('grammar.favReview')} onPress={review} />
          </View>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1, minHeight: 0 },
  page: { padding: 14, gap: 12 },
  hint: { flexDirection: 'row', gap: 7, paddingHorizontal: 4 },
  hintText: { flex: 1, fontSize: 12, lineHeight: 18 },
  footer: { paddingHorizontal: 16, paddingTop: 8 },
});
