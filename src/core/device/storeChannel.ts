import { clientMetadata } from '../../platform/clientMetadata';

export const STORE_CHANNELS = ['play', 'direct', 'yingyongbao', 'huawei', 'xiaomi', 'oppo', 'vivo'] as const;
type StoreChannel = (typeof STORE_CHANNELS)[number];

export const isStoreChannel = (value: unknown): value is StoreChannel =>
  STORE_CHANNELS.includes(value as StoreChannel);

/** Where this build comes from; "direct" is a package downloaded outside of any store. */
export function getStoreChannel(): StoreChannel {
  const { storeChannel, androidDistribution } = clientMetadata();
  if (isStoreChannel(storeChannel)) return storeChannel;
  return androidDistribution === 'play' ? 'play' : 'direct';
}
