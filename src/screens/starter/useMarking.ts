import { useUiLocale } from '../../i18n/uiLocale';
import { toast } from '../../ui/toasts';

/** Marks something as mastered or takes its mark away, and says so when the device did not keep that. */
export function useMarking(
  done: ReadonlySet<string>,
  toggle: (id: string) => ReadonlySet<string>,
): (id: string) => void {
  const { t } = useUiLocale();
  return (id) => {
    if (toggle(id).has(id) === done.has(id)) toast.error(t('profile.saveFailed'));
  };
}
