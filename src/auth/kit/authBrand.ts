import { type AppConfig, type AppVariant, getAppConfig } from '../../core/edition';

/** An edition's own name for its language and how it greets whoever comes in. */
export interface AuthBrandMark {
  glyph: string;
  native: string;
  code: string;
  greetLogin: string;
  greetRegister: string;
}

const mark = (
  glyph: string,
  native: string,
  code: string,
  greetLogin: string,
  greetRegister = greetLogin,
): AuthBrandMark => ({ glyph, native, code, greetLogin, greetRegister });

const MARKS: Record<AppVariant, AuthBrandMark> = {
  japanese: mark('あ', '日本語', 'JAPANESE', 'こんにちは。', 'はじめまして！'),
  english: mark('A', 'English', 'ENGLISH', 'Hello.', 'Nice to meet you!'),
  korean: mark('한', '한국어', 'KOREAN', '안녕하세요.', '반가워요!'),
  thai: mark('ก', 'ภาษาไทย', 'THAI', 'สวัสดี.', 'ยินดีที่ได้รู้จัก!'),
  french: mark('F', 'Français', 'FRENCH', 'Bonjour.'),
  german: mark('D', 'Deutsch', 'GERMAN', 'Hallo.'),
  russian: mark('Я', 'Русский', 'RUSSIAN', 'Здравствуйте.'),
  vietnamese: mark('V', 'Tiếng Việt', 'VIETNAMESE', 'Xin chào.'),
  spanish: mark('Ñ', 'Español', 'ESPAÑOL', '¡Hola!', '¡Mucho gusto!'),
  cantonese: mark('粵', '廣東話', 'CANTONESE', '你好。', '你好呀！'),
};

/** The edition does not change while the client runs. */
export function useAuthBrand(): { config: AppConfig; mark: AuthBrandMark } {
  const config = getAppConfig();
  return { config, mark: MARKS[config.variant] };
}
