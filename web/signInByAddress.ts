import { setApiClient } from '../src/core/api/apiClient';
import { mobileApiClient } from '../src/core/api/mobileApiClient';
import { agreePrivacyNetworkConsent } from '../src/core/consent';
import { authApi } from '../src/core/endpoints/authApi';

/** `?learner=…&password=…` begins as somebody who agreed and signed in on an earlier visit. */
export async function signInByAddress(address: URLSearchParams): Promise<void> {
  const { learner: identifier = '', password = '', ...rest } = Object.fromEntries(address);
  agreePrivacyNetworkConsent();
  setApiClient(mobileApiClient);
  const { data, message } = await authApi.login({ identifier, password });
  if (!data?.token || !data.refreshToken) throw new Error(message);
  await mobileApiClient.activateTokenPair(data.refreshToken, data.token);
  // A reload finds the session as it is by then.
  history.replaceState(null, '', `?${new URLSearchParams(rest)}`);
}
