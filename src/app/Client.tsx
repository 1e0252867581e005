import { AppNavigator } from './AppNavigator';
import { AppProviders } from './AppProviders';
import { fetchFirstScreen } from './start/useFirstScreen';

// Starts the download before anything is drawn.
void fetchFirstScreen();

/** Everything that the learner has agreed to. */
export default function Client() {
  return (
    <AppProviders>
      <AppNavigator />
    </AppProviders>
  );
}
