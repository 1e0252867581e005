import { clientMetadata } from '../../platform/clientMetadata';
import { deviceConstants } from '../../platform/deviceConstants';
import { getAppConfig } from '../edition';
import { ownText } from '../ownText';

export interface DeviceDescriptor {
  id: string;
  deviceId: string;
  clientInstanceId: string;
  platform: 'android';
  name: string;
  model: string;
  hardwareModel: string;
  osVersion: string;
  appVariant: string;
  bundleId: string;
  appVersion: string;
  build: string;
}

const SHORTEST_ID = 8;

export function installationId(): string {
  const id = clientMetadata().installationId ?? '';
  if (id.length < SHORTEST_ID) {
    throw new Error(ownText('请更新客户端以建立设备会话', 'Please update the app to connect this device'));
  }
  return id;
}

/** "Maker Model", without saying a word twice. */
function deviceName(maker: string, model: string): string {
  const words = maker.toLowerCase() === model.toLowerCase() ? [maker] : [maker, model];
  return words.filter(Boolean).join(' ') || 'Android';
}

/** This installation as the list of signed-in devices shows it. */
export function nativeDeviceDescriptor(): DeviceDescriptor {
  const id = installationId();
  const { applicationId, versionName, versionCode } = clientMetadata();
  const { manufacturer, brand, model, release, apiLevel } = deviceConstants();
  const { variant, appId } = getAppConfig();
  const name = deviceName(manufacturer.trim() || brand.trim(), model.trim());
  return {
    id,
    deviceId: id,
    clientInstanceId: id,
    platform: 'android',
    name,
    model: model.trim() || 'Android',
    hardwareModel: name,
    osVersion: release.trim() || String(apiLevel),
    appVariant: variant,
    bundleId: applicationId || appId,
    appVersion: versionName || 'unknown',
    build: String(versionCode || 0),
  };
}
