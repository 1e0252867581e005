import type { NotebookEntry } from '../../../core/records/notebook';
import { useUiLocale } from '../../../i18n/uiLocale';
import { DetailBlock } from './DetailBlock';
import { savedLines } from './savedContent';

/** The piece of a word that an entry has kept. */
export function EntryContentDetail({ entry }: { entry: NotebookEntry }) {
  const { t } = useUiLocale();
  return <DetailBlock lines={savedLines(entry, t)} />;
}
