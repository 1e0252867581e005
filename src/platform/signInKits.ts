import { hostModule, onHostEvent } from './hostModule';

export interface WeChatKit {
  configured: boolean;
  /** errCode 0 with the code and the same state is a success, -2 the learner's way back; any other tells its errStr. */
  authorize(
    appId: string,
    state: string,
    scope: string,
  ): Promise<{ errCode: number; errStr?: string; code?: string; state?: string }>;
}

export interface AppleKit {
  applicationId?: string;
  /** Opens the page and answers with the state that came back. A learner who closes it rejects with E_APPLE_CANCELLED. */
  authorize(authorizeUrl: string, state: string): Promise<{ state?: string }>;
}

export interface OneClickKit {
  configured: boolean;
  /**
   * Shows the carrier's own page, tells so with "OneClickAuthPresented", and resolves to its access token. Every other way
   * out rejects with a code: ONE_CLICK_ with CANCELLED, CLOSE or GUEST (back to where the learner was), PASSWORD, WECHAT
   * or APPLE (the button that was pressed), SWITCH (another number) or UNAVAILABLE.
   */
  authorize(consent: boolean, options: object): Promise<string>;
  cancel(): void;
}

export const weChatKit = (): WeChatKit | null => hostModule<WeChatKit>('WeChatAuth');
export const appleKit = (): AppleKit | null => hostModule<AppleKit>('AppleAuth');
export const oneClickKit = (): OneClickKit | null => hostModule<OneClickKit>('OneClickAuth');

export function onOneClickPresented(listener: () => void): () => void {
  const kit = oneClickKit();
  return kit ? onHostEvent(kit, 'OneClickAuthPresented', listener) : () => {};
}
