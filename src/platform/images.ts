import { Image } from 'react-native';

export const imageAddress = (url: string) => url;

export const prefetchImage = (url: string): Promise<boolean> => Image.prefetch(url);

export async function isImageCached(url: string): Promise<boolean> {
  const cached = await Image.queryCache?.([url]);
  return Boolean(cached?.[url]);
}
