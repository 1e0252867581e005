import { useAuth } from './useAuth';

/** What the guest was about to do; it chooses the words of the invitation to sign in. */
export type GuestLoginReason = 'progress' | 'academy';

/** The one place from which a guest is asked to sign in. */
export function useGuestLogin(): { presentGuestLogin: (reason?: GuestLoginReason) => void } {
  const { requestLoginFromGuest } = useAuth();
  return { presentGuestLogin: () => requestLoginFromGuest() };
}
