import { useNavigation } from '@react-navigation/native';
import { useGuestLogin } from '../../../../auth/guestLogin';
import { useLearner } from '../../../../core/learner';
import { setPracticeSession } from '../../../../learning/practice/practiceSession';
import type { PracticeSheetProps } from './practiceSheetProps';

interface Door {
  open(): void;
  /** Hands the study page's words to the screen behind it. */
  takesWords?: boolean;
  needsAccount?: boolean;
}

/** How the ways out of the practice sheet open: it closes first, and the next screen comes a frame later. */
export function usePracticeDoors(props: PracticeSheetProps) {
  const { practiceWords, practiceBookId, practiceSource, practiceLanguageCode, practiceScope } = props;
  const navigation = useNavigation();
  const { presentGuestLogin } = useGuestLogin();
  const isGuest = useLearner(({ status }) => status === 'guest');

  function leave({ open, takesWords, needsAccount }: Door): void {
    if (takesWords) {
      setPracticeSession(practiceWords, practiceBookId, practiceSource, practiceLanguageCode, practiceScope);
    }
    props.onClose();
    requestAnimationFrame(() => (isGuest && needsAccount ? presentGuestLogin() : open()));
  }
  return { leave, navigation, isWrongPractice: practiceSource === 'wrong_answers' };
}
