import { type ComponentProps, useDeferredValue } from 'react';
import { CopybookView } from '../../../writing/copybook/CopybookView';

const FIRST_ROWS = 3;

/** The copybook, its rows beyond the first ones drawn once the page is there: ink is slow to draw. */
export function TodayCopybook({ wordIds, ...rest }: ComponentProps<typeof CopybookView>) {
  const drawn = useDeferredValue(wordIds, wordIds.slice(0, FIRST_ROWS));
  return <CopybookView {...rest} wordIds={drawn} />;
}
