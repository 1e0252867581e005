import type { DailyQuest } from '../../../core/records/progress';
import { type Translate, useUiLocale } from '../../../i18n/uiLocale';
import { CalendarDays, Check, Flag } from '../../../ui/icons';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { InboxRow } from './InboxRow';
import { InboxSection } from './InboxSection';
import { isOpenQuest } from './openQuests';

interface Props {
  kind: 'daily' | 'weekly';
  quests: DailyQuest[];
  /** Missing when rewards cannot be fetched yet. */
  onPress?(): void;
}

function stateOf({ isClaimed, isCompleted, progress, targetValue, xpReward: xp }: DailyQuest, t: Translate) {
  if (isClaimed) return t('academy.inbox.claimed', { xp });
  if (isCompleted) return t('academy.inbox.claimable', { xp });
  return t('academy.inbox.questProgress', { progress, target: targetValue, xp });
}

export function QuestSection({ kind, quests, onPress }: Props) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const open = quests.filter(isOpenQuest).length;
  const isDaily = kind === 'daily';
  return (
    <InboxSection
      title={t(`academy.inbox.${kind}`)}
      meta={isDaily && open > 0 ? `${open}/${quests.length}` : String(quests.length)}
    >
      {quests.map((quest) => (
        <InboxRow
          key={quest.id}
          icon={quest.isClaimed ? Check : isDaily ? Flag : CalendarDays}
          color={isDaily ? colors.green : colors.blue}
          title={quest.name}
          detail={[quest.description, stateOf(quest, t)].filter(Boolean).join(' · ')}
          percent={quest.progressPercent}
          isDimmed={quest.isClaimed}
          onPress={onPress}
        />
      ))}
    </InboxSection>
  );
}
