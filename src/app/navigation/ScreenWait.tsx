import { View } from 'react-native';
import { Spinner } from '../../ui/Spinner';
import { useAppTheme } from '../../ui/theme/useAppTheme';
import { useHasWaited } from '../../ui/useHasWaited';
import { WayBack } from './WayBack';

/** Most screens arrive before anybody would see a spinner, and nearly all before anybody gives up. */
const PATIENCE = { spinner: 250, wayBack: 4000 };

/** Stands where a screen's code is on its way. */
export function ScreenWait() {
  const { colors } = useAppTheme();
  const isLate = useHasWaited(PATIENCE.spinner);
  const isStuck = useHasWaited(PATIENCE.wayBack);
  return (
    <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24 }}>
      {isLate && <Spinner size="large" color={colors.accent} />}
      {isStuck && <WayBack />}
    </View>
  );
}
