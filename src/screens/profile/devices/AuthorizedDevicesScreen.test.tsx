import { fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { renderSignIn } from '../../../auth/renderSignIn';
import { fakeServer, refusal } from '../../../core/endpoints/fakeServer';
import { AuthorizedDevicesScreen } from './AuthorizedDevicesScreen';

const press = async (name: string) => fireEvent.click(await screen.findByRole('button', { name }));

test('another device is signed out and leaves the list; this one ends the session', async () => {
  let devices = [
    { id: 'f9', name: 'Fennel F9', isCurrent: true },
    { id: 's1', name: 'Sorrel S1' },
  ];
  let isDown = false;
  fakeServer(({ method, path }) => {
    if (isDown) throw refusal(500, '服务器繁忙');
    if (method === 'DELETE') devices = devices.filter(({ id }) => !path.endsWith(id));
    return { limit: 0, devices };
  });
  const { logout } = renderSignIn(<AuthorizedDevicesScreen />, { status: 'authenticated' });
  await screen.findByText('已授权 2 台');

  isDown = true;
  await press('移除 Sorrel S1');
  await press('移除设备');
  await screen.findByText('服务器繁忙');
  screen.getByText('Sorrel S1');

  isDown = false;
  await press('移除 Sorrel S1');
  await press('移除设备');
  await waitFor(() => expect(screen.queryByText('Sorrel S1')).toBeNull());
  expect(logout).not.toHaveBeenCalled();

  await press('退出 Fennel F9');
  await press('退出当前设备');
  await waitFor(() => expect(logout).toHaveBeenCalledOnce());
});
