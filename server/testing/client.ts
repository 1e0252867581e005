import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { vi } from 'vitest';
import { openReply, shieldRequest } from '../../src/core/api/shield';
import type { ApiEnvelope } from '../../src/core/records/envelope';

vi.stubEnv('NORVA_TEST', '1');
const { handle } = await import('../index');

const server = createServer((request, response) => {
  void handle(request, response, () => response.writeHead(404).end());
});
await new Promise<void>((listening) => server.listen(0, () => listening()));
server.unref();

export const ORIGIN = `http://localhost:${(server.address() as AddressInfo).port}`;

export const CLIENT_HEADERS = {
  'Content-Type': 'application/json',
  'X-Client-Installation-ID': 'test-installation',
  'X-Client-Security-Version': '3',
  'X-Language-Code': 'kr',
  'X-UI-Locale': 'zh-CN',
};

export interface Sealed {
  url: string;
  init: { method: string; headers: Record<string, string>; body?: string };
  open(response: Response): Promise<ApiEnvelope>;
}

/** A request as the real client seals it, ready to be sent: once, twice or spoiled. */
export async function sealRequest(
  method: string,
  path: string,
  body?: object,
  more: Record<string, string> = {},
): Promise<Sealed> {
  const headers: Record<string, string> = { ...CLIENT_HEADERS, ...more };
  const shielded = await shieldRequest(path, body && JSON.stringify(body), headers);
  return {
    url: `${ORIGIN}/bff/mobile${path}`,
    init: { method, headers, body: shielded.body as string | undefined },
    open: async (response) =>
      (await openReply(await response.json(), response.status, shielded.context)).reply,
  };
}

/** Somebody with a device: asks as whoever the token says. */
export function connect(token = '', language = 'kr') {
  // biome-ignore lint/suspicious/noExplicitAny: tests look into whatever data comes back
  return async (method: string, path: string, body?: object): Promise<ApiEnvelope<any>> => {
    const authorization: Record<string, string> = token ? { Authorization: `Bearer ${token}` } : {};
    const sealed = await sealRequest(method, path, body, { 'X-Language-Code': language, ...authorization });
    return sealed.open(await fetch(sealed.url, sealed.init));
  };
}

/** Turns one of the switches under "/test/". */
// biome-ignore lint/suspicious/noExplicitAny: as above
export async function turn(name: string, order: object = {}): Promise<any> {
  const response = await fetch(`${ORIGIN}/test/${name}`, { method: 'POST', body: JSON.stringify(order) });
  return response.json();
}

/** A new learner with a session of their own. */
export async function signUp(device = 'device-1') {
  const { id, identifier, password } = await turn('account');
  const ask = connect();
  const login = () => ask('POST', '/api/auth/login', { identifier, password, device: { id: device } });
  const { token, refreshToken } = (await login()).data;
  return { id, identifier, password, token, refreshToken, ask: connect(token) };
}
