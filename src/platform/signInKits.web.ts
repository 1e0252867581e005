import type { AppleKit, OneClickKit, WeChatKit } from './signInKits';

/** Only a phone has these kits. */
export const weChatKit = (): WeChatKit | null => null;
export const appleKit = (): AppleKit | null => null;
export const oneClickKit = (): OneClickKit | null => null;

export const onOneClickPresented = (_listener: () => void) => () => {};
