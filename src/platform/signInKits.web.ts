import type { AppleKit, OneClickKit, WeChatKit } from './signInKits';
import { simulateKits } from './simulatedKits.web';

/** Only a phone has these kits. Test builds can simulate one by its number: ?kits=13800138000 */
const phone = import.meta.env.NORVA_TEST && new URLSearchParams(location.search).get('kits');
const simulated = phone ? simulateKits(phone) : null;

export const weChatKit = (): WeChatKit | null => simulated?.weChat ?? null;
export const appleKit = (): AppleKit | null => simulated?.apple ?? null;
export const oneClickKit = (): OneClickKit | null => simulated?.oneClick ?? null;

export const onOneClickPresented = (listener: () => void) => simulated?.onPresented(listener) ?? (() => {});
