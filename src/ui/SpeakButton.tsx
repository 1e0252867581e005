import type { StyleProp, ViewStyle } from 'react-native';
import { getLearningLanguage } from '../core/learningLanguage';
import { useSpeakWord } from '../core/queries/useSpeakWord';
import { speakKorean, tryPlayAudioUrl } from '../core/sound/audio';
import { nextSound } from '../core/sound/nextSound';
import { playGuestStudySentence, playRecordedText } from '../core/sound/recordedText';
import { silently } from '../core/sound/soundAlert';
import {
  isCantoneseSpeechLocale,
  isCurrentCantoneseAudioUrl,
  isKoreanSpeechLocale,
} from '../core/sound/speechLocale';
import { useUiLocale } from '../i18n/uiLocale';
import { Volume2 } from './icons';
import { SfSpeakerIcon } from './SfSpeakerIcon';
import { Tap } from './Tap';

interface SpeakButtonProps {
  wordId?: string;
  url?: string | null;
  text?: string | null;
  /** The language of the text; without it, the edition's. */
  locale?: string;
  color: string;
  size?: number;
  solid?: boolean;
  /** The style of the area that can be pressed. */
  style?: StyleProp<ViewStyle>;
}

/** Speaks a word or a sentence: its own clip first, then whatever else can say it. */
export function SpeakButton({
  wordId,
  url,
  text,
  locale,
  color,
  size = 15,
  solid = false,
  style,
}: SpeakButtonProps) {
  const { t } = useUiLocale();
  const speakWord = useSpeakWord();

  async function speak(): Promise<void> {
    const language = locale ?? getLearningLanguage();
    if (isKoreanSpeechLocale(language)) {
      if (text) await speakKorean(text);
      else if (wordId) await speakWord(wordId);
      return;
    }
    const isRightVoice = !isCantoneseSpeechLocale(language) || isCurrentCantoneseAudioUrl(url);
    const signal = nextSound();
    if (url && isRightVoice && (await tryPlayAudioUrl(url, undefined, signal))) return;
    if ((await playGuestStudySentence(text, language, undefined, signal)) || signal.aborted) return;
    // Only the last attempt may explain a failure.
    if (wordId && (await speakWord(wordId, undefined, undefined, text ? silently : undefined))) return;
    if (text) await playRecordedText(text, language);
  }

  return (
    <Tap label={t('common.playAudio')} room={8} onPress={() => void speak()} style={style}>
      {solid ? (
        <SfSpeakerIcon color={color} size={size} />
      ) : (
        <Volume2 color={color} size={size} strokeWidth={2.2} />
      )}
    </Tap>
  );
}
