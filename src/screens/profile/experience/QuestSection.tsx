/*
 * Shows the quests of the day and, if there are some, those of the week, with a count of claimed
 * rewards in each title. QuestSection reads both queries and gives the two lists the same claim
 * state and callback. A press in a row goes up through onClaim to useClaim, and the ids that come
 * back in claiming mark the rows that are busy.
 */
import type { UseQueryResult } from '@tanstack/react-query';
import { View } from 'react-native';
import { useDailyQuests, useWeeklyQuests } from '../../../core/queries/useProgress';
import { useUserId } from '../../../core/queries/useUserId';
import type { DailyQuest } from '../../../core/records/progress';
import { useUiLocale } from '../../../i18n/uiLocale';
import { EmptyState } from '../../../ui/EmptyState';
import { Spinner } from '../../../ui/Spinner';
import { GrowthCard } from '../kit/GrowthCard';
import { useGrowthSage } from '../kit/growthSage';
import { ProfileSectionTitle } from '../kit/ProfileSectionTitle';
import { ProfileErrorCard } from '../kit/ProfileStateCards';
import { previewQuests } from './preview';
import { QuestItem } from './QuestItem';
import { useClaim } from './useClaim';

/** The quests of the day and of the week, with the rewards that wait. */
export function QuestSection() {
  const { t } = useUiLocale();
  // A guest sees the sample quests for as long as the daily query has no data; real data wins over
  // them.
  const isGuest = useUserId() === '';
  const daily = useDailyQuests();
  // A weekly query without data or with an empty list shows nothing at all; only the daily list
  // has a spinner, an error card and an empty state.
  const weekly = useWeeklyQuests();
  const { claim, claiming } = useClaim();
  const shared = { claiming, onClaim: claim };
  return (
    <>
      <DailyQuests query={daily} quests={daily.data ?? (isGuest ? previewQuests(t) : [])} {...shared} />
      {weekly.data && weekly.data.length > 0 && (
        <QuestList title={t('academy.inbox.weekly')} quests={weekly.data} {...shared} />
      )}
    </>
  );
}

interface ListProps {
  title: string;
  quests: DailyQuest[];
  /** The ids of quests whose rewards are being collected. */
  claiming: string[];
  onClaim(questId: string): void;
}

function DailyQuests({ query, ...list }: { query: UseQueryResult<DailyQuest[]> } & Omit<ListProps, 'title'>) {
  const { t } = useUiLocale();
  const { sage } = useGrowthSage();
  const title = t('profile.dailyQuests');
  if (query.isLoading) {
    return (
      <GrowthCard hero={false}>
        <Spinner color={sage} />
      </GrowthCard>
    );
  }
  // Quests are tested before the error, so a failed refetch leaves the known list on the page
  // instead of replacing it with the error card.
  if (list.quests.length > 0) return <QuestList title={title} {...list} />;
  return (
    <View style={{ gap: 10 }}>
      <ProfileSectionTitle title={title} />
      {query.isError ? (
        <ProfileErrorCard message={query.error.message} onRetry={() => void query.refetch()} />
      ) : (
        <EmptyState title={t('profile.noQuestsToday')} body={t('profile.xp.noQuestsMsg')} />
      )}
    </View>
  );
}

function QuestList({ title, quests, claiming, onClaim }: ListProps) {
  const { t } = useUiLocale();
  // Counts claimed rewards, not finished quests: with three quests, two completed and one of them
  // claimed, done is 1 and total is 3.
  const done = quests.filter(({ isClaimed }) => isClaimed).length;
  return (
    <View style={{ gap: 10 }}>
      <ProfileSectionTitle title={title} meta={t('profile.questDone', { done, total: quests.length })} />
      <GrowthCard hero={false} padded={false}>
        {quests.map((quest, place) => (
          <QuestItem
            key={quest.id}
            quest={quest}
            isClaiming={claiming.includes(quest.id)}
            onClaim={onClaim}
            showDivider={place < quests.length - 1}
          />
        ))}
      </GrowthCard>
    </View>
  );
}
