import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PhoneColumn } from '../../ui/PhoneColumn';
import { BookOnlyOnboarding } from './bookOnly/BookOnlyOnboarding';
import { FullOnboarding } from './flow/FullOnboarding';

interface Props {
  mode?: 'full' | 'bookOnly';
  /** Called once, after everything was saved. */
  onComplete: () => void;
}

/** What a new learner sees between the sign-in and the home: the whole first run, or only the choice of a book. */
export function OnboardingFlow({ mode, onComplete }: Props) {
  const { top, bottom } = useSafeAreaInsets();
  const Flow = mode === 'bookOnly' ? BookOnlyOnboarding : FullOnboarding;
  return (
    <PhoneColumn>
      <View style={{ flex: 1, paddingTop: top, paddingBottom: bottom }}>
        <Flow onComplete={onComplete} />
      </View>
    </PhoneColumn>
  );
}
