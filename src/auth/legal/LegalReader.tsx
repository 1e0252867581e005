import { lazy, Suspense, useEffect } from 'react';
import type { LegalDocumentKind } from './legalDocumentKind';

const load = () => import('./LegalDocumentModal');
const LegalDocumentModal = lazy(() => load().then((file) => ({ default: file.LegalDocumentModal })));

interface Props {
  /** The document that is open, if any. */
  kind: LegalDocumentKind | null;
  onClose: () => void;
}

/** The first frame does without the documents. They are fetched right after it, and then open without a connection. */
export function LegalReader({ kind, onClose }: Props) {
  useEffect(() => void load().catch(() => {}), []);
  if (!kind) return null;
  return (
    <Suspense>
      <LegalDocumentModal kind={kind} onClose={onClose} />
    </Suspense>
  );
}
