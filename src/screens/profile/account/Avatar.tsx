import { View } from 'react-native';
import { ProfileAvatarImage } from '../../../ui/ProfileAvatarImage';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

interface Props {
  name?: string;
  url?: string | null;
  size?: number;
  /** A circle in the accent color around the picture. */
  ring?: boolean;
}

const RING_GAP = 3;

/** A learner's round picture, or the first letter of the name. */
export function Avatar({ name = '', url, size = 56, ring = false }: Props) {
  const { colors } = useAppTheme();
  return (
    <View
      style={{
        width: size,
        height: size,
        borderRadius: size / 2,
        borderWidth: ring ? 1.5 : 0,
        borderColor: colors.accent,
        backgroundColor: colors.bg,
        alignItems: 'center',
        justifyContent: 'center',
      }}
    >
      <ProfileAvatarImage name={name} url={url} size={ring ? size - 2 * RING_GAP : size} />
    </View>
  );
}
