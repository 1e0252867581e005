import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useLearningLanguage } from '../../core/learningLanguage';
import type { MessageKey } from '../../i18n/messages';
import { messages } from '../../i18n/messages';
import { messageText } from '../../i18n/translate';
import { useUiLocale } from '../../i18n/uiLocale';
import { isAppActive, onAppActiveChange } from '../../platform/appState';
import { onRadioPlayback, radioMedia } from '../../platform/radioMedia';
import { closeRadio, openRadio } from './state/clock';
import { loadProgrammes } from './state/episodes';
import { handlePlaybackEvent } from './state/events';
import { start } from './state/playback';
import { setRadio, useRadio } from './state/radioStore';
import { forgetKnownWords } from './state/tape';

function openTab(): void {
  forgetKnownWords();
  openRadio();
}

/** Sound stops with the tab, and lives on when the whole app goes to the background. */
function useFocus(): void {
  const navigation = useNavigation();
  useEffect(() => {
    // A hidden tab is frozen and runs no effect: only the navigator's own events reach it.
    const forget = [navigation.addListener('blur', closeRadio), navigation.addListener('focus', openTab)];
    openTab();
    return () => {
      for (const end of forget) end();
      closeRadio();
    };
  }, [navigation]);
}

function useDevicePlayer(): void {
  const { locale } = useUiLocale();
  useEffect(() => {
    const keys = (Object.keys(messages) as MessageKey[]).filter((key) => key.startsWith('radio.'));
    const texts = Object.fromEntries(keys.map((key) => [key, messageText(key, locale)]));
    radioMedia()?.setLocalization?.(JSON.stringify(texts));
  }, [locale]);
  useEffect(() => onRadioPlayback(handlePlaybackEvent), []);
  useEffect(
    () =>
      onAppActiveChange((active) => {
        if (!active) return;
        void radioMedia()
          ?.playbackState()
          .then(handlePlaybackEvent, () => {});
      }),
    [],
  );
}

/** Plays the episode of a reminder that the learner has opened. */
function usePendingEpisode(): void {
  const isReady = useRadio(({ programmes }) => programmes.length > 0);
  useEffect(() => {
    if (!isReady) return;
    async function take(): Promise<void> {
      const id = await radioMedia()
        ?.pendingEpisode?.(true)
        .catch(() => null);
      if (!id) return;
      setRadio({ mode: 'radio' });
      void start('radio', 0, id);
    }
    if (isAppActive()) void take();
    return onAppActiveChange((active) => active && void take());
  }, [isReady]);
}

/** Ties the store to the tab, the device and the interface language. */
export function useRadioLife(): void {
  const { locale } = useUiLocale();
  const language = useLearningLanguage();
  useFocus();
  useDevicePlayer();
  usePendingEpisode();
  // biome-ignore lint/correctness/useExhaustiveDependencies: titles are written in the interface language
  useEffect(() => void loadProgrammes(), [locale, language]);
}
