import type { RadioReminderSlot } from '../../../platform/radioMedia';
import type { RadioProgramme } from './programmes';

/** The times at which a programme begins by itself every day. */
export const scheduleTimes = ['07:00', '09:00', '12:30', '18:00', '21:00', '22:30'] as const;

/** The programmes take turns over the times of the day. */
export const programmeOfSlot = (programmes: RadioProgramme[], slot: number): RadioProgramme | undefined =>
  programmes[slot % programmes.length];

/** The reminders for the device. It always gets all six, also those that are switched off. */
export const reminderSlots = (programmes: RadioProgramme[], enabled: string[]): RadioReminderSlot[] =>
  scheduleTimes.map((time, i) => {
    const [hour = 0, minute = 0] = time.split(':').map(Number);
    const programme = programmeOfSlot(programmes, i);
    return {
      hour,
      minute,
      title: programme?.title,
      episodeId: programme?.id,
      enabled: enabled.includes(time),
    };
  });
