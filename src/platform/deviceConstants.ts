import { Platform } from 'react-native';

export interface DeviceConstants {
  manufacturer: string;
  brand: string;
  model: string;
  release: string;
  apiLevel: number;
}

export function deviceConstants(): DeviceConstants {
  const constants = Platform.constants as Partial<
    Record<'Manufacturer' | 'Brand' | 'Model' | 'Release', string>
  >;
  return {
    manufacturer: constants.Manufacturer ?? '',
    brand: constants.Brand ?? '',
    model: constants.Model ?? '',
    release: constants.Release ?? '',
    apiLevel: Number(Platform.Version) || 0,
  };
}
