import builtIn from '../../data/legalDocuments.json';
import { OPERATOR_NAME, SUPPORT_EMAIL, WEB_ORIGIN } from '../../platform/buildSettings';
import type { LegalDocumentKind } from './legalDocumentKind';

export interface LegalSection {
  title: string;
  body: string;
}

interface LegalTexts {
  /** Written out for display. */
  updatedAt: string;
  description: string;
  privacy: readonly LegalSection[];
  terms: readonly LegalSection[];
}

/** Both documents, in Chinese and in the languages that they were translated into. */
interface LegalDocuments extends LegalTexts {
  localizations: { en?: LegalTexts };
}

const documents: LegalDocuments = builtIn;

export interface LegalDocument {
  description: string;
  updatedAt: string;
  sections: LegalSection[];
}

const named = (text: string) =>
  text.replaceAll('{operator}', OPERATOR_NAME).replaceAll('{email}', SUPPORT_EMAIL);

export function legalDocument(kind: LegalDocumentKind, inEnglish: boolean): LegalDocument {
  const record = (inEnglish && documents.localizations.en) || documents;
  return {
    description: record.description,
    updatedAt: record.updatedAt,
    sections: record[kind].map(({ title, body }) => ({ title, body: named(body) })),
  };
}

export const legalPageAddress = (kind: LegalDocumentKind, inEnglish: boolean) =>
  `${WEB_ORIGIN}/legal/${kind}${inEnglish ? '?lang=en' : ''}`;
