import { useState } from 'react';
import { Image } from 'react-native';
import { useAuth } from '../../auth/useAuth';
import { resolveImageUrl } from '../../core/media/imageUrl';
import { imageAddress } from '../../platform/images';
import { brandLogoSource } from '../../ui/BrandSeal';

/** The learner's picture, or the edition's own when there is none or it does not load. */
export function ProfileAvatarImage({ size, borderColor }: { size: number; borderColor?: string }) {
  const address = resolveImageUrl(useAuth().user?.avatar);
  const [failed, setFailed] = useState<string>();
  const isShown = address !== undefined && address !== failed;
  return (
    <Image
      source={isShown ? { uri: imageAddress(address) } : brandLogoSource()}
      onError={() => setFailed(address)}
      resizeMode="cover"
      style={{
        width: size,
        height: size,
        borderRadius: size / 2,
        borderWidth: borderColor ? 1 : 0,
        borderColor,
      }}
    />
  );
}
