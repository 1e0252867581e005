import { useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useUiLocale } from '../../i18n/uiLocale';
import { useResponsive } from '../../ui/responsive';
import { BottomSheet } from '../../ui/sheet/BottomSheet';
import { CarrierLoginEntry } from '../carrier/CarrierLoginEntry';
import type { CarrierFallback } from '../carrier/carrierFallback';
import { GuestAuthModal } from './GuestAuthModal';
import { type GuestLoginReason, GuestLoginReasonContext, guestSheetHeightPercent } from './guestSheet';

interface Props {
  reason?: GuestLoginReason;
  /** Rises when the guest asks again, maybe while the sheet is still leaving. */
  timesAsked: number;
  /** The sheet is gone. */
  onDismiss: () => void;
}

/** Lets a guest sign in over the screen that asked for it. */
export function GuestLoginPresentation({ reason = 'progress', timesAsked, onDismiss }: Props) {
  const { t } = useUiLocale();
  const { height } = useResponsive();
  const { top } = useSafeAreaInsets();
  const [isOpen, setOpen] = useState(true);
  const [isReady, setReady] = useState(false);
  const [isCovered, setCovered] = useState(false);
  const [fallback, setFallback] = useState<CarrierFallback | null>(null);
  const [answered, setAnswered] = useState(timesAsked);
  const [showing, setShowing] = useState(timesAsked);
  if (timesAsked !== answered) {
    setAnswered(timesAsked);
    if (!isOpen) {
      // Opened again while it was closing, the sheet starts from the beginning: late answers to what was closed are
      // ignored.
      setOpen(true);
      setReady(false);
      setFallback(null);
      setShowing(timesAsked);
    }
  }
  const percent = guestSheetHeightPercent(height, top);

  function close(): void {
    // The carrier's page covers the sheet, so its closing movement would not be seen.
    if (isCovered && !fallback) onDismiss();
    else setOpen(false);
  }

  return (
    <BottomSheet
      open={isOpen}
      onClose={close}
      onOpened={() => setReady(true)}
      onClosed={onDismiss}
      layer="signIn"
      label={t('auth.panel.guestTitle')}
      deferContent={false}
      heightPercent={percent}
      maxHeightPercent={percent}
      cornerRadius={0}
      backgroundColor="transparent"
      backdropColor="rgba(29,26,21,0.14)"
    >
      <GuestLoginReasonContext value={reason}>
        {fallback ? (
          <GuestAuthModal fallback={fallback} onDismiss={close} />
        ) : (
          <CarrierLoginEntry
            key={showing}
            guest
            sheetReady={isReady}
            onFallback={(next) => {
              setCovered(false);
              setFallback(next);
            }}
            onClose={close}
            onNativeShown={() => setCovered(true)}
          />
        )}
      </GuestLoginReasonContext>
    </BottomSheet>
  );
}
