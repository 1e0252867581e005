import { useUiLocale } from '../../i18n/uiLocale';
import { Volume2 } from '../../ui/icons';
import { Tap } from '../../ui/Tap';
import { speakStarter } from '../speech/speakStarter';

interface Props {
  text: string;
  lang?: string;
  color: string;
  size?: number;
}

/** A speaker as small as the text beside it. */
export function StarterSpeakButton({ text, lang, color, size = 16 }: Props) {
  const { t } = useUiLocale();
  if (!text) return null;
  return (
    <Tap label={t('common.playAudio')} room={(44 - size) / 2} onPress={() => speakStarter(text, lang)}>
      <Volume2 size={size} strokeWidth={2.2} color={color} />
    </Tap>
  );
}
