import { DEVELOPMENT_KEY, DEVELOPMENT_SIGNING_TEXT } from './developmentKey';

/** Where a release talks to. An operator writes the real hosts in here. */
export const API_ORIGIN = 'https://api.norvaword.example';
export const MEDIA_ORIGIN = 'https://media.norvaword.example';

/** What seals a request: the public half of the server's key as PEM, and the text mixed into every signature. */
export const SERVER_PUBLIC_KEY: string = DEVELOPMENT_KEY;
export const SIGNING_TEXT: string = DEVELOPMENT_SIGNING_TEXT;

/** Who runs the service: shown on the consent screen, in the legal texts and on the contact page. */
export const OPERATOR_NAME = 'NorvaWord';
export const SUPPORT_EMAIL = 'support@norvaword.example';
/** The service's number in the public register; without one this is a development build. */
export const ICP_FILING: string = '';
/** The maker's web pages, those with the legal texts among them. */
export const WEB_ORIGIN = 'https://www.norvaword.example';
