import { CatalogStrokePreview } from './CatalogStrokePreview';
import { ThaiStrokePreview } from './ThaiStrokePreview';

/** How a text is written, for a place of its own such as a sheet. */
export function WritingGuidePreview({ text, language }: { text: string; language: string }) {
  return language === 'th' ? (
    <ThaiStrokePreview key={text} text={text} />
  ) : (
    <CatalogStrokePreview text={text} language={language} />
  );
}
