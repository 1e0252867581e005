import { useUiLocale } from '../../../i18n/uiLocale';
import { BadgeCheck, BellDot, BellRing, type Icon } from '../../../ui/icons';
import { useSheetColors } from '../../../ui/sheet/sheetPalette';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { InboxRow } from './InboxRow';
import { InboxSection } from './InboxSection';
import type { AcademyNotification } from './notifications';

interface Props {
  notices: AcademyNotification[];
  onPress(notice: AcademyNotification): void;
  onMarkAllRead(): void;
}

const LOOKS = {
  examReview: [BadgeCheck, 'red'],
  notificationSettings: [BellDot, 'amber'],
  learningReminder: [BellRing, 'green'],
} as const satisfies Record<AcademyNotification['action'], [Icon, string]>;

export function NoticeSection({ notices, onPress, onMarkAllRead }: Props) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const { sageInk } = useSheetColors();
  return (
    <InboxSection
      title={t('academy.inbox.notifications')}
      meta={String(notices.length)}
      action={
        notices.every(({ isRead }) => isRead) ? undefined : (
          <Tap room={10} onPress={onMarkAllRead}>
            <Text style={{ color: sageInk, fontSize: 11.5, fontWeight: '700' }}>
              {t('academy.inbox.markAllRead')}
            </Text>
          </Tap>
        )
      }
    >
      {notices.map((notice) => {
        const [icon, color] = LOOKS[notice.action];
        return (
          <InboxRow
            key={notice.id}
            icon={icon}
            color={colors[color]}
            title={notice.title}
            detail={notice.body}
            isUnread={!notice.isRead}
            isDimmed={notice.isRead}
            onPress={() => onPress(notice)}
          />
        );
      })}
    </InboxSection>
  );
}
