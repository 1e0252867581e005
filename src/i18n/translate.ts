import type { UiLocale } from '../core/language';
import { type MessageKey, messages } from './messages';
import { isTraditionalLoaded, toTraditionalChinese } from './traditional/chineseContent';

export type MessageValues = Record<string, string | number | boolean | null | undefined>;

const traditional = new Map<MessageKey, string>();

/** Converted when a screen first shows it, so that the start converts only what is read. */
function traditionalMessage(key: MessageKey, chinese: string): string {
  const known = traditional.get(key);
  if (known !== undefined) return known;
  let text = toTraditionalChinese(chinese);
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

/** What English texts count, with the word that may stand before it. */
const COUNTED =
  /(\{(\w+)\} (?:[a-z]+ )?)(answers|books|categories|chapters|characters|collections|courses|days|devices|dictations|digits|entries|episodes|exams|groups|items|lessons|levels|lines|minutes|notes|packs|papers|paragraphs|parts|pieces|points|pts|questions|quotes|recordings|repeats|scenes|sections|sentences|sets|songs|strokes|times|topics|units|updates|variations|words)\b/g;

const singular = (noun: string) => noun.replace(/ies$/, 'y').replace(/s$/, '');

/**
 * Fills {name} with the value of that name as it is; without a value the placeholder stays. Texts are written in the
 * plural; for 1, English says "1 word".
 */
export function interpolate(text: string, values?: MessageValues | null): string {
  if (!values) return text;
  return text
    .replace(COUNTED, (several, start: string, name: string, noun: string) =>
      String(values[name]) === '1' ? start + singular(noun) : several,
    )
    .replace(/\{(\w+)\}/g, (placeholder, name: string) =>
      Object.hasOwn(values, name) ? `${values[name] ?? placeholder}` : placeholder,
    );
}
