import { beforeEach, expect, test, vi } from 'vitest';
import { storage } from '../storage/storage';

const device = vi.hoisted(() => ({
  versionCode: 16,
  reply: {} as object,
  download: (_url: string): Promise<string> => Promise.resolve('/a.apk'),
  install: async (path: string) => `asked for ${path}`,
}));
vi.mock('../../platform/clientMetadata', () => ({
  clientMetadata: () => ({ versionCode: device.versionCode, storeChannel: 'direct' }),
}));
vi.mock('../../platform/appUpdateInstaller', () => ({
  appUpdateInstaller: () => ({ supported: true, download: device.download, install: device.install }),
  onUpdateProgress: () => () => {},
}));
vi.mock('../endpoints/publicRequest', () => ({
  getPublic: async () => ({ success: true, data: device.reply }),
}));

const { checkAndPresentAppUpdate, pendingAppUpdate, useAppUpdate } = await import('./appUpdate');
const { installInApp } = await import('./installUpdate');

const release = (versionCode: number, more = {}) => ({
  hasUpdate: true,
  versionName: `1.${versionCode}`,
  versionCode,
  downloadUrl: 'https://media.norvaword.example/a.apk',
  ...more,
});
const fresh = useAppUpdate.getInitialState();
const state = () => useAppUpdate.getState();

beforeEach(() => {
  storage.clear();
  useAppUpdate.setState(fresh, true);
  device.versionCode = 16;
  device.reply = release(17);
});

test('a release shows as a card until it is put away, and a newer one shows again', async () => {
  await checkAndPresentAppUpdate();
  expect(state().presented).toBe('card');
  state().dismiss();
  await checkAndPresentAppUpdate();
  expect(state().presented).toBe('none');
  device.reply = release(18);
  await checkAndPresentAppUpdate();
  expect(state().presented).toBe('card');
});

test('a skipped release waits no longer, unless it is forced', async () => {
  await checkAndPresentAppUpdate();
  state().skip();
  expect(storage.getItem('app-update-skipped-version-code')).toBe('17');
  expect(pendingAppUpdate(state())).toBeNull();
  device.reply = release(17, { forceUpdate: true });
  await checkAndPresentAppUpdate();
  expect(state().presented).toBe('notes');
  state().dismiss();
  state().skip();
  expect(state().presented).toBe('notes');
});

test.each([
  ['no build number', { versionCode: 0 }, 'failed'],
  ['no newer release', { reply: { hasUpdate: false } }, 'upToDate'],
  ['a release without a number', { reply: release(0) }, 'upToDate'],
])('with %s there is nothing to show', async (_, given, phase) => {
  Object.assign(device, given);
  expect(await state().check()).toBe(phase);
  expect(state().info).toBeNull();
});

test('a package that arrives for an older release is not installed as the newer one', async () => {
  await state().check();
  let arrive = (_path: string) => {};
  device.download = () =>
    new Promise((resolve) => {
      arrive = resolve;
    });
  const installing = installInApp(state().info as never);
  device.reply = release(18);
  await state().check();
  arrive('/17.apk');
  expect(await installing).toBe('cancelled');
  expect(state().download.phase).toBe('idle');
});

test('a package stays ready after the learner had to allow installing', async () => {
  await state().check();
  device.download = async () => '/17.apk';
  device.install = async () => 'permission';
  expect(await installInApp(state().info as never)).toBe('permission');
  device.download = () => Promise.reject(new Error('not again'));
  device.install = async (path) => path;
  expect(await installInApp(state().info as never)).toBe('/17.apk');
});
