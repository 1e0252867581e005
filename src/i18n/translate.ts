import type { UiLocale } from '../core/language';
import { type MessageKey, messages } from './messages';
import { chineseContent, isTraditionalLoaded } from './traditional/chineseContent';

export type MessageValues = Record<string, string | number | boolean | null | undefined>;

const traditional = new Map<MessageKey, string>();

/** Turned when a screen first shows it, so that the start converts nothing that nobody reads. */
function traditionalMessage(key: MessageKey, chinese: string): string {
  const known = traditional.get(key);
  if (known !== undefined) return known;
  let text = chineseContent(chinese, 'zh-TW');
  // Announcements in stations have their own words.
  if (key.startsWith('scenario.line.')) text = text.replaceAll('換乘', '轉乘').replaceAll('發佈', '發布');
  if (isTraditionalLoaded()) traditional.set(key, text);
  return text;
}

/** The text of a key before its placeholders are filled. A key without any text is shown itself. */
export function messageText(key: MessageKey, locale: UiLocale): string {
  const message = messages[key];
  const chinese = message?.['zh-CN'];
  const own = message?.[locale];
  if (own !== undefined) return own;
  if (chinese === undefined) return message?.en ?? key;
  return locale === 'zh-TW' ? traditionalMessage(key, chinese) : chinese;
}

/** Fills {name} with the value of that name, which is taken as it is; without a value the placeholder stays. */
export const interpolate = (text: string, values?: MessageValues | null): string =>
  values ? text.replace(/\{(\w+)\}/g, (placeholder, name: string) => `${values[name] ?? placeholder}`) : text;

/** All texts whose keys begin so, for a player that shows them without us. */
export function messagesFrom(area: string, locale: UiLocale): Record<string, string> {
  const keys = (Object.keys(messages) as MessageKey[]).filter((key) => key.startsWith(area));
  return Object.fromEntries(keys.map((key) => [key, messageText(key, locale)]));
}
