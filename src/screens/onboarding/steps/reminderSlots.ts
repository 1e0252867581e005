import type { MessageKey } from '../../../i18n/messages';
import { BedDouble, type Icon, MoonStar, Sun, Sunrise } from '../../../ui/icons';

export interface ReminderSlot {
  /** As it is stored, without a leading zero. */
  time: string;
  labelKey: MessageKey;
  moodKey: MessageKey;
  icon: Icon;
  /** By daylight. */
  warm: boolean;
}

const slot = (time: string, name: 'morning' | 'noon' | 'evening' | 'night', icon: Icon, warm: boolean) =>
  ({
    time,
    labelKey: `onboarding.reminder.${name}`,
    moodKey: `onboarding.reminder.${name}Mood`,
    icon,
    warm,
  }) satisfies ReminderSlot;

export const REMINDER_SLOTS: ReminderSlot[] = [
  slot('7:30', 'morning', Sunrise, true),
  slot('12:30', 'noon', Sun, true),
  slot('20:00', 'evening', MoonStar, false),
  slot('22:00', 'night', BedDouble, false),
];
