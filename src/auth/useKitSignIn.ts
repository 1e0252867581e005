import { Keyboard } from 'react-native';
import { isAppleAuthCancellation } from './apple';
import { useAuthFlowNavigation } from './guest/authFlow';
import { useAuth } from './useAuth';
import type { Operation } from './useOperation';

const isCalledOff = (error: unknown) => error instanceof Error && /已取消|cancelled/.test(error.message);

/** Signing in with the apps that a phone has. */
export function useKitSignIn({ run }: Operation) {
  const { loginWithWeChat, loginWithApple } = useAuth();
  const { navigate } = useAuthFlowNavigation();

  async function throughWeChat(): Promise<void> {
    const outcome = await loginWithWeChat();
    if (outcome.phoneRequired) navigate('WeChatPhone', { flowToken: outcome.flowToken });
  }

  return {
    async submitWeChat() {
      Keyboard.dismiss();
      await run(throughWeChat, { failure: 'auth.wechat.fail', isCancellation: isCalledOff });
    },
    async submitApple() {
      Keyboard.dismiss();
      await run(loginWithApple, { failure: 'auth.apple.fail', isCancellation: isAppleAuthCancellation });
    },
  };
}
