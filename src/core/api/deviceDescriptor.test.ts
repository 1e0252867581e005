import { beforeEach, expect, test, vi } from 'vitest';
import { clientMetadata } from '../../platform/clientMetadata';
import { deviceConstants } from '../../platform/deviceConstants';
import { applyClientMetadata } from './clientHeaders';
import { nativeDeviceDescriptor } from './deviceDescriptor';

vi.mock('../../platform/clientMetadata', () => ({ clientMetadata: vi.fn() }));
vi.mock('../../platform/deviceConstants', () => ({ deviceConstants: vi.fn() }));

const device = { manufacturer: '', brand: '', model: '', release: '', apiLevel: 34 };

beforeEach(() => {
  vi.mocked(clientMetadata).mockReturnValue({ installationId: '12345678' });
  vi.mocked(deviceConstants).mockReturnValue(device);
});

test.each([
  [{ manufacturer: 'Fennel ', model: 'F9' }, 'Fennel F9', 'F9'],
  [{ manufacturer: 'Fennel', model: 'FENNEL' }, 'Fennel', 'FENNEL'],
  [{ brand: 'Sorrel', model: 'S1' }, 'Sorrel S1', 'S1'],
  [{}, 'Android', 'Android'],
])('a device that reports %o is called %s', (reported, name, model) => {
  vi.mocked(deviceConstants).mockReturnValue({ ...device, ...reported });
  expect(nativeDeviceDescriptor()).toMatchObject({ name, hardwareModel: name, model, osVersion: '34' });
});

test('what the host does not tell has its stand-in, not everywhere the same', () => {
  expect(nativeDeviceDescriptor()).toMatchObject({
    deviceId: '12345678',
    bundleId: 'com.norvaword.korean',
    appVersion: 'unknown',
    build: '0',
  });
  const headers: Record<string, string> = {};
  applyClientMetadata(headers);
  expect(headers).toMatchObject({
    'X-Client-Variant': 'korean',
    'X-Client-Version': '1.2.1',
    'X-Client-Build': '16',
  });
});

test('an installation without a proper id has to be updated', () => {
  vi.mocked(clientMetadata).mockReturnValue({ installationId: '1234567' });
  expect(nativeDeviceDescriptor).toThrow('请更新客户端以建立设备会话');
});
