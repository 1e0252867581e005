import { useCallback, useState } from 'react';
import { BottomSheet } from '../ui/sheet/BottomSheet';
import { useStudyDesign } from '../ui/theme/useStudyDesign';
import type { LookupDetailTarget } from './lookup/LookupScope';
import { LookupDetailSheetBody } from './sheet/LookupDetailSheetBody';

/** Opens the full detail of a word from its lookup card. The caller places `sheet` in its screen. */
export function useLookupDetailSheet() {
  const [target, setTarget] = useState<LookupDetailTarget | null>(null);
  const [isOpen, setOpen] = useState(false);
  const { elevated } = useStudyDesign();
  const onViewDetail = useCallback((next: LookupDetailTarget) => {
    setTarget(next);
    setOpen(true);
  }, []);
  const close = () => setOpen(false);
  const sheet = (
    // The word stays on the sheet until it has slid away.
    <BottomSheet
      open={isOpen}
      onClose={close}
      onClosed={() => setTarget(null)}
      heightPercent={92}
      label={target?.term}
      backgroundColor={elevated}
      showGrabber
    >
      {target && <LookupDetailSheetBody key={target.term} target={target} onClose={close} />}
    </BottomSheet>
  );
  return { onViewDetail, sheet };
}
