import { Image, type ImageSourcePropType } from 'react-native';
import cantonese from '../assets/brands/cantonese.jpg';
import english from '../assets/brands/english.jpg';
import french from '../assets/brands/french.jpg';
import german from '../assets/brands/german.jpg';
import japanese from '../assets/brands/japanese.jpg';
import korean from '../assets/brands/korean.jpg';
import russian from '../assets/brands/russian.jpg';
import spanish from '../assets/brands/spanish.jpg';
import thai from '../assets/brands/thai.jpg';
import vietnamese from '../assets/brands/vietnamese.jpg';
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
