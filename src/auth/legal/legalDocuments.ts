import documents from '../../data/legalDocuments.json';
import { OPERATOR_NAME, SUPPORT_EMAIL, WEB_ORIGIN } from '../../platform/buildSettings';
import type { LegalDocumentKind } from './legalDocumentKind';

export interface LegalSection {
  title: string;
  body: string;
}

export interface LegalDocument {
  description: string;
  updatedAt: string;
  sections: LegalSection[];
}

const named = (text: string) =>
  text.replaceAll('{operator}', OPERATOR_NAME).replaceAll('{email}', SUPPORT_EMAIL);

export function legalDocument(kind: LegalDocumentKind, inEnglish: boolean): LegalDocument {
  const record = inEnglish ? documents.localizations.en : documents;
  return {
    description: record.description,
    updatedAt: record.updatedAt,
    sections: record[kind].map(({ title, body }) => ({ title, body: named(body) })),
  };
}

export const legalPageAddress = (kind: LegalDocumentKind, inEnglish: boolean) =>
  `${WEB_ORIGIN}/legal/${kind}${inEnglish ? '?lang=en' : ''}`;
