import { useState } from 'react';
import { Image, View } from 'react-native';
import { resolveImageUrl } from '../../../core/media/imageUrl';
import { imageAddress } from '../../../platform/images';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

interface Props {
  name?: string;
  url?: string;
  size?: number;
  ring?: boolean;
}

/** The learner's picture, or the first letter of the name. */
export function LearnerAvatar({ name = '', url, size = 56, ring = false }: Props) {
  const { colors } = useAppTheme();
  const [hasFailed, setFailed] = useState(false);
  const address = hasFailed ? undefined : resolveImageUrl(url);
  const padding = ring ? 3 : 0;
  const inner = size - 2 * padding;
  const [initial = '?'] = name.trim().toUpperCase();
  return (
    <View
      aria-hidden
      style={{
        width: size,
        height: size,
        padding,
        borderRadius: size / 2,
        borderWidth: ring ? 1.5 : 0,
        borderColor: colors.accent,
        backgroundColor: colors.bg,
      }}
    >
      <View
        style={{
          flex: 1,
          borderRadius: inner / 2,
          overflow: 'hidden',
          alignItems: 'center',
          justifyContent: 'center',
          backgroundColor: colors.surfaceSoft,
        }}
      >
        {address ? (
          <Image
            source={{ uri: imageAddress(address) }}
            onError={() => setFailed(true)}
            style={{ width: '100%', height: '100%' }}
          />
        ) : (
          <Text style={{ fontSize: inner * 0.4, fontWeight: '800', color: colors.ink2 }}>{initial}</Text>
        )}
      </View>
    </View>
  );
}
