import { useGuestLogin } from '../../auth/guestLogin';
import { useLearner } from '../../core/learner';

/** Opens what needs an account. A guest is asked to sign in, and stays where they are. */
export function useMemberPage(): (open: () => void) => void {
  const isGuest = useLearner(({ status }) => status === 'guest');
  const { presentGuestLogin } = useGuestLogin();
  return (open) => (isGuest ? presentGuestLogin('academy') : open());
}
