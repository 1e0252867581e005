/*
 * Builds the profile page from the learner's figures, the sticker wall and three menus, and leads
 * on from there by route or by sheet. Without a user id the wall, the book card, the way to the
 * library and the celebration are left out. Two pieces of state say which sheet and which sticker
 * series are open, with null for none. Pulling down loads the figures again and, for a learner,
 * the wall too.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { RefreshControl, View } from 'react-native';
import { useUserId } from '../../core/queries/useUserId';
import { drawnRoutes } from '../../core/screenLoaders';
import type { MessageKey } from '../../i18n/messages';
import { useUiLocale } from '../../i18n/uiLocale';
import { Ellipsis, Grid2x2, type Icon, Info, Mail, Settings, SlidersHorizontal } from '../../ui/icons';
import { Screen } from '../../ui/Screen';
import { useRecommendedApps } from '../../ui/siblings/useRecommendedApps';
import { useAppTheme } from '../../ui/theme/useAppTheme';
import { CurrentBookCard } from '../books/CurrentBookCard';
import { type FeatureMenuItem, type FeatureMenuTone, FlatFeatureMenu } from './home/FlatFeatureMenu';
import { IdentityBlock } from './home/IdentityBlock';
import { useLearnerFigures } from './home/learnerFigures';
import { type MenuEntry, PROGRESS_ENTRIES, WORD_ENTRIES } from './home/menuCards';
import { type ProfileSheetKind, ProfileSheets } from './home/ProfileSheets';
import { StatsRow } from './home/StatsRow';
import { StickerCelebrationModal } from './stickers/StickerCelebration';
import { StickerDetailSheet } from './stickers/StickerDetailSheet';
import { StickerWallCard } from './stickers/StickerWallCard';
import { useDismissCelebrations, useStickerWall, useTogglePin } from './stickers/useStickerWall';
import { pinnedSticker } from './stickers/wallRules';

/** The learner's own page: how far they are, and the way to everything that is theirs. */
export function ProfileScreen() {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const navigation = useNavigation();
  // A screen can stay mounted beneath the one opened from it, so being drawn does not mean being
  // in front. The celebration waits for this.
  const isFocused = useIsFocused();
  const isLearner = useUserId() !== '';
  const figures = useLearnerFigures();
  // `wall` can be undefined, which is why the code below checks it or passes null in its place.
  const { data: wall, isCurrent, refetch } = useStickerWall();
  const pin = useTogglePin();
  const dismiss = useDismissCelebrations();
  const apps = useRecommendedApps();
  const [isRefreshing, setRefreshing] = useState(false);
  const [sheet, setSheet] = useState<ProfileSheetKind | null>(null);
  const [seriesId, setSeriesId] = useState<string | null>(null);

  // Only a text that begins with 'Lv.' counts as a level. Anything else becomes undefined, both
  // for the identity block and for the Experience entry.
  const level = figures.level.startsWith('Lv.') ? figures.level : undefined;
  // What stands at the right of an entry, by its route; a route that is not named here shows
  // nothing. With 7 of 40 tiers earned, Achievements gets 7/40. With no missed words, WordBooks
  // gets no count at all, not a zero.
  const trailing: Partial<Record<MenuEntry[0], string | undefined>> = {
    Experience: level,
    Achievements: isLearner && wall ? `${wall.earnedTiers}/${wall.totalTiers}` : undefined,
    WordBooks: figures.missedWords > 0 ? t('profile.wordCount', { count: figures.missedWords }) : undefined,
  };
  // Turns entries into menu items in their given order. An entry is dropped when its route is not
  // in `drawnRoutes`, and Library also when there is no learner.
  const leadingTo = (entries: MenuEntry[]): FeatureMenuItem[] =>
    entries
      .filter(([route]) => drawnRoutes.has(route) && (isLearner || route !== 'Library'))
      .map(([route, label, icon, tone]) => ({
        key: route,
        label: t(label),
        icon,
        tone,
        right: trailing[route],
        rightTone: route === 'WordBooks' ? 'danger' : undefined,
        onPress: () => navigation.navigate(route),
      }));
  // The counterpart of `leadingTo` for entries that open a sheet: `kind` is both the key of the
  // item and the sheet to show.
  const opening = (kind: ProfileSheetKind, label: MessageKey, icon: Icon, tone: FeatureMenuTone) => ({
    key: kind,
    label: t(label),
    icon,
    tone,
    onPress: () => setSheet(kind),
  });

  async function refresh(): Promise<void> {
    setRefreshing(true);
    // Without a learner the second item is just false, which Promise.all accepts as done. A
    // failure is swallowed so that the next line still runs and the spinner goes away; it goes at
    // the first failure, even if the other request is still under way.
    await Promise.all([figures.refresh(), isLearner && refetch()]).catch(() => {});
    setRefreshing(false);
  }

  // The entry for recommended apps is there only while `apps.open` is set. The celebration needs
  // three things at once: a learner, this screen in front and `isCurrent` from the wall query.
  return (
    <Screen
      contentStyle={{ paddingHorizontal: 16 }}
      refreshControl={
        <RefreshControl
          refreshing={isRefreshing}
          onRefresh={() => void refresh()}
          tintColor={colors.accent}
          colors={[colors.accent]}
        />
      }
    >
      <View style={{ gap: 14 }}>
        <IdentityBlock
          level={level}
          sticker={isLearner ? pinnedSticker(wall) : undefined}
          onEdit={() => navigation.navigate('ProfileSettings')}
          onSettings={() => setSheet('settings')}
        />
        <StatsRow figures={figures} />
        {isLearner && (
          <>
            <StickerWallCard
              wall={wall ?? null}
              onSelect={setSeriesId}
              onOpenAchievements={() => navigation.navigate('Achievements')}
            />
            <CurrentBookCard
              enabled
              onOpenBook={(book) => navigation.navigate('LibraryBook', book)}
              onManageAll={() => navigation.navigate('Library')}
            />
          </>
        )}
        <FlatFeatureMenu items={leadingTo(PROGRESS_ENTRIES)} />
        <FlatFeatureMenu items={leadingTo(WORD_ENTRIES)} />
        <FlatFeatureMenu
          items={[
            opening('studySettings', 'study.settings', SlidersHorizontal, 'olive'),
            opening('settings', 'profile.settings', Settings, 'ink'),
            ...(apps.open
              ? [
                  {
                    key: 'recommended',
                    label: t('profile.recommendedApps'),
                    icon: Grid2x2,
                    tone: 'olive' as const,
                    appsPreview: true,
                    external: true,
                    onPress: apps.open,
                  },
                ]
              : []),
            opening('about', 'profile.aboutTitle', Info, 'blue'),
            opening('contact', 'profile.contact', Mail, 'green'),
            {
              key: 'more',
              label: t('profile.more'),
              detail: t('profile.moreMeta'),
              icon: Ellipsis,
              tone: 'accent',
              // The only entry of this menu that changes the route; the others open a sheet or
              // call `apps.open`.
              onPress: () => navigation.navigate('More'),
            },
          ]}
        />
      </View>
      {apps.sheet}
      <ProfileSheets open={sheet} onChange={setSheet} />
      <StickerDetailSheet wall={wall} seriesId={seriesId} onClose={() => setSeriesId(null)} />
      {isLearner && isFocused && isCurrent && (
        <StickerCelebrationModal
          wall={wall}
          onPin={(series) => {
            // A series that is already pinned is not sent again. The celebration is dismissed in
            // both cases, without waiting for the pin to be saved.
            if (series !== wall?.pinnedSeries) pin.mutate(series);
            dismiss();
          }}
          onClose={dismiss}
        />
      )}
    </Screen>
  );
}
