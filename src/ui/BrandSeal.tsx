import { Image, type ImageSourcePropType } from 'react-native';
import cantonese from '../assets/brands/cantonese.png';
import english from '../assets/brands/english.png';
import french from '../assets/brands/french.png';
import german from '../assets/brands/german.png';
import japanese from '../assets/brands/japanese.png';
import korean from '../assets/brands/korean.png';
import russian from '../assets/brands/russian.png';
import spanish from '../assets/brands/spanish.png';
import thai from '../assets/brands/thai.png';
import vietnamese from '../assets/brands/vietnamese.png';
import { type AppVariant, getAppConfig } from '../core/edition';
import { picture } from '../platform/picture';
import { useAppTheme } from './theme/useAppTheme';

export const BRAND_IMAGES: Record<AppVariant, string> = {
  japanese,
  english,
  korean,
  thai,
  spanish,
  french,
  german,
  russian,
  vietnamese,
  cantonese,
};

/** @public The same by another name. */
export { BRAND_IMAGES as BRAND_LOGOS };

/** The logo of an edition, the running one when none is named. */
export const brandLogoSource = (variant: AppVariant = getAppConfig().variant): ImageSourcePropType =>
  picture(BRAND_IMAGES[variant]);

export function BrandSeal({ size = 34, radius = 9 }: { size?: number; radius?: number }) {
  const { colors } = useAppTheme();
  return (
    <Image
      aria-hidden
      source={brandLogoSource()}
      resizeMode="cover"
      style={{ width: size, height: size, borderRadius: radius, backgroundColor: colors.surface }}
    />
  );
}
