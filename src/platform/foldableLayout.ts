import { hostModule, onHostEvent } from './hostModule';

export interface FoldableLayout {
  getIsFoldableWindow(): Promise<boolean>;
}

export const foldableLayout = (): FoldableLayout | null => hostModule<FoldableLayout>('FoldableLayout');

export function onFoldableChange(listener: (isFoldable: unknown) => void): () => void {
  const module = foldableLayout();
  return module ? onHostEvent(module, 'norvawordFoldableWindowChanged', listener) : () => {};
}
