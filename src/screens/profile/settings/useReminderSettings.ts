/*
 * Keeps the state of the learning reminder for the settings page and words it for display. The
 * stored reminder gives the first values; the system's permission is asked for afterwards, on
 * opening and whenever the app becomes active again. Turning the reminder on or off, or moving the
 * time of an active one, goes through change, which reports problems through tell.
 */
import { useEffect, useState } from 'react';
import {
  forgetLearningReminder,
  getLearningReminderStatus,
  isLearningReminderOn,
  reminderTime,
  setLearningReminderEnabled,
} from '../../../core/device/reminder';
import { setOnboardingReminder } from '../../../core/device/reminderWish';
import type { MessageKey } from '../../../i18n/messages';
import { useUiLocale } from '../../../i18n/uiLocale';
import { onAppActiveChange } from '../../../platform/appState';
import { learningReminder } from '../../../platform/learningReminder';
import { REMINDER_TIME_PRESETS } from './settingsOptions';

export interface SettingsNotice {
  message: MessageKey;
  isError: boolean;
}

export function useReminderSettings(tell: (notice: SettingsNotice | null) => void) {
  const { t, locale } = useUiLocale();
  // The functions are passed uncalled, so React reads the stored reminder for the first render
  // only.
  const [isOn, setOn] = useState(isLearningReminderOn);
  const [time, setTime] = useState(reminderTime);
  const [isBusy, setBusy] = useState(false);
  const [isSystemOff, setSystemOff] = useState(false);
  // Without a reminder in this build, there is nothing to allow or forbid.
  const isMissing = learningReminder() === null;
  const tellFailure = (isAllowed: boolean) => {
    const reason = isAllowed ? 'settings.reminderDenied' : 'settings.reminderDeniedBanner';
    tell({ message: isMissing ? 'settings.reminderMissing' : reason, isError: true });
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: asked when the page opens, and again in another language
  useEffect(() => {
    if (isMissing) return;
    // Cleared on cleanup, so an answer that arrives after the page has closed or the language has
    // changed is dropped.
    let isShown = true;
    async function ask(): Promise<void> {
      const { systemEnabled, isUnknown } = await getLearningReminderStatus();
      // An unknown status proves nothing, so it must not switch a working reminder off.
      if (!isShown || isUnknown) return;
      setTime(reminderTime());
      setSystemOff(!systemEnabled);
      // Past this line the reminder was on while the system forbids it: it is switched off,
      // forgotten and reported. One that was already off only updates isSystemOff.
      if (systemEnabled || !isLearningReminderOn()) return;
      setOn(false);
      forgetLearningReminder();
      tellFailure(false);
    }
    void ask();
    // The learner may have changed the permission in the system's settings, to which this page leads.
    const forgetApp = onAppActiveChange((isActive) => isActive && void ask());
    return () => {
      isShown = false;
      forgetApp();
    };
  }, [locale]);

  async function change(wanted: boolean, at = time): Promise<void> {
    // Shows the wish at once; the line after both awaits corrects it if scheduling failed.
    setOn(wanted);
    setBusy(true);
    const isScheduled = await setLearningReminderEnabled(wanted, at);
    const { systemEnabled, isUnknown = false } = await getLearningReminderStatus();
    if (!isUnknown) setSystemOff(!isMissing && !systemEnabled);
    setOn(wanted && isScheduled);
    // An unknown permission counts as allowed here, so the notice blames the system's block only
    // when that is certain.
    if (wanted && !isScheduled) tellFailure(systemEnabled || isUnknown);
    else tell(null);
    setBusy(false);
  }

  const preset = REMINDER_TIME_PRESETS.find(({ value }) => value === time);
  // '20:00' reads as its preset's title followed by the time; '20:15' has no preset and gets the
  // every-day wording.
  const timeText = preset ? `${t(preset.title)} · ${time}` : t('settings.reminderEveryDay', { time });
  const idleText = isOn ? t('settings.on') : t('settings.off');
  const reasonText = isMissing ? t('settings.reminderUnavailable') : isSystemOff && t('settings.systemOff');

  return {
    isOn,
    time,
    isBusy,
    isSystemOff,
    statusText: isBusy ? t('settings.updating') : reasonText || idleText,
    timeText: isOn ? timeText : t('settings.enableReminderFirst'),
    turn: (on: boolean) => void change(on),
    chooseTime(next: string): void {
      setTime(next);
      // next is passed on because time in this closure still holds the old value until the next
      // render.
      if (isOn) void change(true, next);
      else setOnboardingReminder(next, false);
    },
  };
}

export type ReminderSettings = ReturnType<typeof useReminderSettings>;
