import { type ReactNode, useCallback, useEffect, useMemo, useState } from 'react';
import { useUiLocale } from '../../i18n/uiLocale';
import { fetchLater, lazyPart } from '../../ui/laterPart';
import { SheetBoundary } from '../../ui/SheetBoundary';
import { GuestLoginContext, type GuestLoginContextValue, registerGuestAuthSheetOpener } from '../guestLogin';
import { useAuth } from '../useAuth';
import type { GuestLoginReason } from './guestSheet';

// Only guests need them, and not before they are asked.
const loadPresentation = () => import('./GuestLoginPresentation');
const GuestLoginPresentation = lazyPart(() => loadPresentation().then((file) => file.GuestLoginPresentation));
const GuestLoginPromptSheet = lazyPart(() =>
  import('./GuestLoginPromptSheet').then((file) => file.GuestLoginPromptSheet),
);

interface Prompt {
  isOpen: boolean;
  title: string;
  message: string;
}

/** Stands around the screens and draws the invitation to sign in over them. */
export function GuestLoginProvider({ children }: { children: ReactNode }) {
  const { status } = useAuth();
  const { t } = useUiLocale();
  const [isSheetShown, setSheetShown] = useState(false);
  const [reason, setReason] = useState<GuestLoginReason>('progress');
  const [timesAsked, setTimesAsked] = useState(0);
  const [prompt, setPrompt] = useState<Prompt | null>(null);
  const closePrompt = useCallback(() => setPrompt((last) => last && { ...last, isOpen: false }), []);

  const value = useMemo<GuestLoginContextValue>(
    () => ({
      presentGuestLogin(next) {
        closePrompt();
        setReason(next === 'academy' ? 'academy' : 'progress');
        setSheetShown(true);
        setTimesAsked((times) => times + 1);
      },
      presentGuestLoginPrompt({ title, message } = {}) {
        setSheetShown(false);
        setPrompt({
          isOpen: true,
          title: title ?? t('auth.guest.pleaseLogin'),
          message: message ?? t('auth.guest.lockMessage'),
        });
      },
    }),
    [t, closePrompt],
  );

  // Whoever has just signed in is asked no longer.
  const [lastStatus, setLastStatus] = useState(status);
  if (status !== lastStatus) {
    setLastStatus(status);
    if (status === 'authenticated') {
      setSheetShown(false);
      closePrompt();
    }
  }

  useEffect(() => {
    registerGuestAuthSheetOpener((reason) => value.presentGuestLogin(reason));
    return () => registerGuestAuthSheetOpener(null);
  }, [value]);

  const isGuest = status === 'guest';
  useEffect(() => {
    if (isGuest) fetchLater(loadPresentation);
  }, [isGuest]);

  return (
    <GuestLoginContext value={value}>
      {children}
      {prompt && (
        <SheetBoundary onClose={() => setPrompt(null)}>
          <GuestLoginPromptSheet
            open={prompt.isOpen}
            title={prompt.title}
            message={prompt.message}
            onClose={closePrompt}
            onLogin={() => {
              closePrompt();
              requestAnimationFrame(() => setSheetShown(true));
            }}
          />
        </SheetBoundary>
      )}
      {isSheetShown && (
        <SheetBoundary onClose={() => setSheetShown(false)}>
          <GuestLoginPresentation
            reason={reason}
            timesAsked={timesAsked}
            onDismiss={() => setSheetShown(false)}
          />
        </SheetBoundary>
      )}
    </GuestLoginContext>
  );
}
