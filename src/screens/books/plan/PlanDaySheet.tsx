import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useGuestLogin } from '../../../auth/guestLogin';
import { useLearner } from '../../../core/learner';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AppSheet } from '../../../ui/AppSheet';
import { PlanDayContent } from './PlanDayContent';
import { planDate } from './planDates';

interface Props {
  open: boolean;
  onClose(): void;
  /** Empty for no day. */
  date: string;
  onStarted?(): void;
}

export function PlanDaySheet({ open, onClose, date, onStarted }: Props) {
  const { t } = useUiLocale();
  const navigation = useNavigation();
  const isGuest = useLearner(({ status }) => status === 'guest');
  const { presentGuestLogin } = useGuestLogin();
  const askToSignIn = open && isGuest;
  // biome-ignore lint/correctness/useExhaustiveDependencies: asked once each time the sheet opens
  useEffect(() => {
    if (askToSignIn) presentGuestLogin();
  }, [askToSignIn]);

  const day = planDate(date);
  return (
    <AppSheet
      open={open}
      onClose={onClose}
      minHeightPercent={90}
      maxHeightPercent={94}
      title={day ? t('study.dateMD', { month: day.getMonth() + 1, day: day.getDate() }) : t('study.wordList')}
      closeAccessibilityLabel={t('study.closeDayList')}
    >
      {date !== '' && (
        <PlanDayContent
          date={date}
          onStarted={() => {
            onClose();
            onStarted?.();
            navigation.navigate('StudyHome');
          }}
        />
      )}
    </AppSheet>
  );
}
