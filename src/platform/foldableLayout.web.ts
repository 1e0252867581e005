import type { FoldableLayout } from './foldableLayout';

export const foldableLayout = (): FoldableLayout | null => null;

export const onFoldableChange = (_listener: (isFoldable: unknown) => void) => () => {};
