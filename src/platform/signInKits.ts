import { hostModule, onHostEvent } from './hostModule';

export interface WeChatKit {
  configured: boolean;
  authorize(
    appId: string,
    state: string,
    scope: string,
  ): Promise<{ errCode: number; errStr?: string; code?: string; state?: string }>;
}

export interface AppleKit {
  applicationId?: string;
  authorize(authorizeUrl: string, state: string): Promise<{ state?: string }>;
}

export interface OneClickKit {
  configured: boolean;
  /** Shows the carrier's own page and resolves to its access token; every other way out rejects with a code. */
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
