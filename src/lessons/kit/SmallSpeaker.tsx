import { useUiLocale } from '../../i18n/uiLocale';
import { Volume2 } from '../../ui/icons';
import { Tap } from '../../ui/Tap';

interface Props {
  color: string;
  size?: number;
  onPress(): void;
}

/** A speaker as small as the text beside it. */
export function SmallSpeaker({ color, size = 16, onPress }: Props) {
  const { t } = useUiLocale();
  return (
    <Tap label={t('common.playAudio')} room={(44 - size) / 2} onPress={onPress}>
      <Volume2 size={size} strokeWidth={2.2} color={color} />
    </Tap>
  );
}
