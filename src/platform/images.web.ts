import { Image } from 'react-native';
import { localAddress } from './localAddress.web';

/** The address that the browser loads for an image's real one. */
export const imageAddress = localAddress;

export async function prefetchImage(url: string): Promise<boolean> {
  await Image.prefetch(localAddress(url));
  return true;
}

export async function isImageCached(url: string): Promise<boolean> {
  const cached = await Image.queryCache?.([localAddress(url)]);
  return Boolean(cached?.[localAddress(url)]);
}
