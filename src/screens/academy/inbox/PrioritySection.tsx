import { useUiLocale } from '../../../i18n/uiLocale';
import { BadgeCheck, BookA, BookOpen, type Icon, MapIcon } from '../../../ui/icons';
import type { ThemeColors } from '../../../ui/theme/colors';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { InboxRow } from './InboxRow';
import { InboxSection } from './InboxSection';
import type { AcademyPriorityTask } from './todayPriority';

type Look = [Icon, color: keyof Pick<ThemeColors, 'amber' | 'blue' | 'green' | 'accent'>];

function lookOf({ action }: AcademyPriorityTask): Look {
  switch (action.type === 'pane' ? action.tab : 'exam') {
    case 'exam':
      return [BadgeCheck, 'amber'];
    case 'grammar':
      return [BookOpen, 'blue'];
    case 'scenario':
      return [MapIcon, 'accent'];
    default:
      return [BookA, 'green'];
  }
}

/** The one thing to begin with. */
export function PrioritySection({ task, onPress }: { task: AcademyPriorityTask; onPress(): void }) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const [icon, color] = lookOf(task);
  return (
    <InboxSection title={t('academy.inbox.priorityToday')} meta="1">
      <InboxRow
        icon={icon}
        color={colors[color]}
        title={task.title}
        tag={t('academy.inbox.priority')}
        detail={task.subtitle}
        percent={task.percent}
        onPress={onPress}
      />
    </InboxSection>
  );
}
