import { useEffect } from 'react';
import { lazyPart } from '../../ui/laterPart';
import { SheetBoundary } from '../../ui/SheetBoundary';
import type { LegalDocumentKind } from './legalDocumentKind';

const load = () => import('./LegalDocumentModal');
const LegalDocumentModal = lazyPart(() => load().then((file) => file.LegalDocumentModal));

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
    <SheetBoundary onClose={onClose}>
      <LegalDocumentModal kind={kind} onClose={onClose} />
    </SheetBoundary>
  );
}
