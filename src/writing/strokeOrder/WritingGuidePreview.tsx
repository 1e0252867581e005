import { CatalogStrokePreview } from './CatalogStrokePreview';

/** How a text is written, for a place of its own such as a sheet. */
export function WritingGuidePreview({ text, language }: { text: string; language: string }) {
  return <CatalogStrokePreview text={text} language={language} />;
}
