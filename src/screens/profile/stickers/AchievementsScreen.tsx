/*
 * Shows the page of all stickers and opens the details of one. The wall comes from useStickerWall;
 * depending on it, the page shows the milestones, an error card or a loading card. Each list
 * reports a tapped series by its id, which is kept here and passed to the detail sheet.
 */
import { useState } from 'react';
import { RefreshControl, View } from 'react-native';
import { useUserId } from '../../../core/queries/useUserId';
import type { StickerWall } from '../../../core/records/progress';
import { useUiLocale } from '../../../i18n/uiLocale';
import { ProfileSubpageHeader } from '../../../ui/ProfileSubpageHeader';
import { Screen } from '../../../ui/Screen';
import { GrowthCard } from '../kit/GrowthCard';
import { ProfileSectionTitle } from '../kit/ProfileSectionTitle';
import { ProfileErrorCard, ProfileLoadingCard } from '../kit/ProfileStateCards';
import { AchievementsHero } from './AchievementsHero';
import { AlmostThere } from './AlmostThere';
import { SeriesRow } from './SeriesRow';
import { StickerDetailSheet } from './StickerDetailSheet';
import { useStickerWall } from './useStickerWall';
import { wallOrder } from './wallRules';

/** The whole collection, with what is closest to its next tier first. */
export function AchievementsScreen() {
  const { t } = useUiLocale();
  const isLearner = useUserId() !== '';
  const { data: wall, isError, error, refetch } = useStickerWall();
  // Only the id is kept, and the sheet gets the current wall beside it, so a reloaded wall reaches
  // an open sheet too. Null means that no series is chosen.
  const [seriesId, setSeriesId] = useState<string | null>(null);
  const readAgain = () => {
    // Both pulling down and the retry button end up here; without a signed-in learner they do
    // nothing.
    if (isLearner) void refetch();
  };
  // The wall is checked before the error, so a wall that is at hand stays on screen even if
  // reading it again fails. The pull spinner is not tied to the request, as refreshing stays
  // false.
  return (
    <Screen
      header={
        <ProfileSubpageHeader title={t('profile.milestones')} subtitle={t('profile.earnedAchievements')} />
      }
      contentStyle={{ paddingHorizontal: 16, paddingBottom: 48 }}
      refreshControl={<RefreshControl refreshing={false} onRefresh={readAgain} />}
    >
      {wall ? (
        <Milestones wall={wall} onSelect={setSeriesId} />
      ) : isError ? (
        <ProfileErrorCard message={error?.message} onRetry={readAgain} />
      ) : (
        <ProfileLoadingCard message={t('sticker.loading')} />
      )}
      <StickerDetailSheet wall={wall} seriesId={seriesId} onClose={() => setSeriesId(null)} />
    </Screen>
  );
}

function Milestones({ wall, onSelect }: { wall: StickerWall; onSelect(seriesId: string): void }) {
  const { t } = useUiLocale();
  // Ordered once for both the count in the heading and the rows. The hero and the cards for the
  // nearest tiers get the raw wall and order it themselves.
  const all = wallOrder(wall);
  return (
    <View style={{ gap: 18 }}>
      <AchievementsHero wall={wall} />
      <View style={{ gap: 10 }}>
        <ProfileSectionTitle title={t('sticker.soon.title')} meta={t('sticker.soon.meta')} />
        <AlmostThere wall={wall} onSelect={onSelect} />
      </View>
      <View style={{ gap: 10 }}>
        <ProfileSectionTitle
          title={t('sticker.all.title')}
          meta={t('sticker.all.meta', { count: all.length })}
        />
        <GrowthCard hero={false} padded={false}>
          {all.map((series, place) => (
            <SeriesRow key={series.id} series={series} isFirst={place === 0} onSelect={onSelect} />
          ))}
        </GrowthCard>
      </View>
    </View>
  );
}
