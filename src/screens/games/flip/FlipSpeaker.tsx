import { useUiLocale } from '../../../i18n/uiLocale';
import { Volume2 } from '../../../ui/icons';
import { Tap } from '../../../ui/Tap';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

export function FlipSpeaker({ size, onPress }: { size: number; onPress(): void }) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const shape = { width: size, height: size, borderRadius: size / 2, backgroundColor: colors.accentSoft };
  return (
    <Tap
      label={t('common.playAudio')}
      onPress={onPress}
      style={[shape, { alignItems: 'center', justifyContent: 'center' }]}
    >
      <Volume2 color={colors.accentInk} size={size * 0.42} strokeWidth={2.2} />
    </Tap>
  );
}
