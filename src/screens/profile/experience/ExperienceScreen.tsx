import { useQueryClient } from '@tanstack/react-query';
import { RefreshControl, View } from 'react-native';
import { markStale } from '../../../core/queries/markStale';
import { qk } from '../../../core/queries/queryKeys';
import { useExperienceHub } from '../../../core/queries/useProgress';
import { useUserId } from '../../../core/queries/useUserId';
import { useUiLocale } from '../../../i18n/uiLocale';
import { EmptyState } from '../../../ui/EmptyState';
import { ProfileSubpageHeader } from '../../../ui/ProfileSubpageHeader';
import { Screen } from '../../../ui/Screen';
import { useMovedFigures } from '../home/learnerFigures';
import { GuestExample } from '../kit/GuestExample';
import { ProfileErrorCard, ProfileLoadingCard } from '../kit/ProfileStateCards';
import { useStickerWall } from '../stickers/useStickerWall';
import { CompactLeaderboard } from './CompactLeaderboard';
import { ExperienceParityCard } from './ExperienceParityCard';
import { PREVIEW_HUB } from './preview';
import { QuestSection } from './QuestSection';

export function ExperienceScreen() {
  const { t } = useUiLocale();
  const client = useQueryClient();
  const userId = useUserId();
  const query = useExperienceHub();
  useMovedFigures();
  const readAgain = () => {
    if (!userId) return;
    void query.refetch();
    markStale(client, qk.dailyQuests(userId));
  };
  return (
    <Screen
      header={<ProfileSubpageHeader title={t('profile.experience')} subtitle={t('profile.xpMeta')} />}
      contentStyle={{ paddingHorizontal: 16 }}
      refreshControl={<RefreshControl refreshing={false} onRefresh={readAgain} />}
    >
      <GuestExample />
      {query.isLoading ? (
        <ProfileLoadingCard message={t('profile.xp.loading')} />
      ) : query.isError && !query.data ? (
        <ProfileErrorCard message={query.error.message} onRetry={() => void query.refetch()} />
      ) : (
        <Experience userId={userId} hub={query.data} />
      )}
    </Screen>
  );
}

function Experience({ userId, hub }: { userId: string; hub: ReturnType<typeof useExperienceHub>['data'] }) {
  const { t } = useUiLocale();
  const { data: wall } = useStickerWall();
  const { xpInfo, streakInfo, leaderboard = [], achievementStats } = hub ?? (userId ? {} : PREVIEW_HUB);
  const achievementCount = userId ? (wall?.earnedTiers ?? achievementStats?.totalAchievements ?? 0) : 0;
  return (
    <View style={{ gap: 18 }}>
      {xpInfo && streakInfo ? (
        <ExperienceParityCard
          {...xpInfo}
          streakDays={streakInfo.streakDays}
          totalDays={streakInfo.totalLoginDays ?? streakInfo.streakDays}
          achievementCount={achievementCount}
        />
      ) : (
        <EmptyState title={t('profile.noLevelData')} body={t('profile.noLevelBody')} />
      )}
      <QuestSection />
      <CompactLeaderboard entries={leaderboard} currentUserId={userId} />
    </View>
  );
}
