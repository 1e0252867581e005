import { DEVELOPMENT_KEY, DEVELOPMENT_SIGNING_TEXT } from './developmentKey';

export const API_ORIGIN = import.meta.env.VITE_API_ORIGIN ?? 'https://api.norvaword.example';
export const MEDIA_ORIGIN = import.meta.env.VITE_MEDIA_ORIGIN ?? 'https://media.norvaword.example';

export const SERVER_PUBLIC_KEY: string = import.meta.env.VITE_SERVER_PUBLIC_KEY ?? DEVELOPMENT_KEY;
export const SIGNING_TEXT: string = import.meta.env.VITE_SIGNING_TEXT ?? DEVELOPMENT_SIGNING_TEXT;

export const OPERATOR_NAME = import.meta.env.VITE_OPERATOR_NAME ?? 'NorvaWord';
export const SUPPORT_EMAIL = import.meta.env.VITE_SUPPORT_EMAIL ?? 'support@norvaword.example';
export const WEB_ORIGIN = import.meta.env.VITE_WEB_ORIGIN ?? 'https://www.norvaword.example';
export const ICP_FILING: string = import.meta.env.VITE_ICP_FILING ?? '';
