import type { DeviceConstants } from './deviceConstants';

export const deviceConstants = (): DeviceConstants => ({
  manufacturer: '',
  brand: '',
  model: '',
  release: '',
  apiLevel: 0,
});
