import type { IncomingMessage, ServerResponse } from 'node:http';
import { type LegalDocument, legalDocument } from '../src/auth/legal/legalDocuments';

const TITLES = {
  terms: { zh: '用户协议', en: 'Terms of Use' },
  privacy: { zh: '隐私政策', en: 'Privacy Policy' },
};

const STYLE =
  'body{max-width:40em;margin:0 auto;padding:32px 20px 64px;font:16px/1.7 system-ui,sans-serif;color:#1d1a15;background:#f2f3f0}' +
  'h2{margin:2em 0 .5em;font-size:1.1em}p{white-space:pre-line}small{color:#6b665b}';

const html = (text: string) => text.replaceAll('&', '&amp;').replaceAll('<', '&lt;');

const page = (lang: string, title: string, { description, updatedAt, sections }: LegalDocument) =>
  `<!doctype html><html lang="${lang}"><meta charset="utf-8"><meta name="viewport" content="width=device-width">
<title>${title}</title><style>${STYLE}</style>
<h1>${title}</h1><p>${html(description)}<br><small>${html(updatedAt)}</small></p>
${sections.map(({ title: head, body }) => `<h2>${html(head)}</h2><p>${html(body)}</p>`).join('\n')}`;

/** The legal texts as pages of the maker's site, to be saved or printed. */
export async function answerLegal(request: IncomingMessage, response: ServerResponse): Promise<void> {
  const { pathname, searchParams } = new URL(request.url ?? '', 'http://localhost');
  const kind = pathname.slice('/legal/'.length);
  if (kind !== 'terms' && kind !== 'privacy') return void response.writeHead(404).end();
  const inEnglish = searchParams.get('lang') === 'en';
  const [lang, title] = inEnglish ? ['en', TITLES[kind].en] : ['zh-CN', TITLES[kind].zh];
  response.writeHead(200, { 'Content-Type': 'text/html; charset=utf-8' });
  response.end(page(lang, title, legalDocument(kind, inEnglish)));
}
