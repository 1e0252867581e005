import type { DeviceConstants } from './deviceConstants';

/** The browser's name is what tells one from another in the list of signed-in devices. */
const browser = (agent: string): string =>
  /(Edg|Firefox|Chrome|Safari)\b/.exec(agent)?.[1]?.replace('Edg', 'Edge') ?? '';

export const deviceConstants = (): DeviceConstants => ({
  manufacturer: '',
  brand: '',
  model: browser(globalThis.navigator?.userAgent ?? ''),
  release: '',
  apiLevel: 0,
});
