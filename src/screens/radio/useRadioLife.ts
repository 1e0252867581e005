import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useLearningLanguage } from '../../core/learningLanguage';
import type { MessageKey } from '../../i18n/messages';
import { messages } from '../../i18n/messages';
import { messageText } from '../../i18n/translate';
import { useUiLocale } from '../../i18n/uiLocale';
import { useFreshOnFocus } from '../../learning/books/useFreshOnFocus';
import { onAppActiveChange } from '../../platform/appState';
import { onStoredElsewhere } from '../../platform/otherClients';
import { observeRadio, radioMedia } from '../../platform/radioMedia';
import { loadBookPage } from './state/bookPages';
import { closeRadio, openRadio } from './state/clock';
import { loadProgrammes } from './state/episodes';
import { handlePlaybackEvent } from './state/events';
import { playReminded } from './state/playReminded';
import { radio } from './state/radioStore';
import { takeOverStored } from './state/record';
import { forgetKnownWords } from './state/tape';
import { followStars } from './state/words';

function openTab(): void {
  forgetKnownWords();
  void followStars();
  openRadio();
  // This only loads something if the first page of a whole book has failed before.
  void loadBookPage(0);
  void playReminded();
}

/** Leaving the tab stops the sound, but it goes on when the whole app is in the background. */
function useFocus(): void {
  const navigation = useNavigation();
  useEffect(() => {
    // A hidden tab is frozen and runs no effects, so this listens to the navigator's events.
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
  useEffect(() => observeRadio(handlePlaybackEvent), []);
  // The device's player may have outlived the last run of the app, with a deadline that no longer counts.
  useEffect(() => void radioMedia()?.playbackDeadline(radio().deadline ?? 0), []);
  useEffect(
    () =>
      onAppActiveChange((active) => {
        if (!active) return;
        void followStars();
        void playReminded();
        void radioMedia()
          ?.playbackState()
          .then(handlePlaybackEvent, () => {});
      }),
    [],
  );
}

/** Ties the store to the tab, the device and the interface language. */
export function useRadioLife(): void {
  const { locale } = useUiLocale();
  const language = useLearningLanguage();
  useFocus();
  useFreshOnFocus(['radio-words']);
  useFreshOnFocus(['radio-guest-words']);
  useDevicePlayer();
  useEffect(() => onStoredElsewhere(takeOverStored), []);
  // biome-ignore lint/correctness/useExhaustiveDependencies: titles are written in the interface language
  useEffect(() => void loadProgrammes(), [locale, language]);
}
