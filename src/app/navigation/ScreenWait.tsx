import { useEffect, useState } from 'react';
import { ActivityIndicator, View } from 'react-native';
import { useAppTheme } from '../../ui/theme/useAppTheme';

const PATIENCE = 250;

/** Stands where a screen's code is on its way. Most arrive before anybody would see a spinner, so it comes late. */
export function ScreenWait() {
  const { colors } = useAppTheme();
  const [late, setLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setLate(true), PATIENCE);
    return () => clearTimeout(timer);
  }, []);
  return (
    <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center' }}>
      {late && <ActivityIndicator size="large" color={colors.accent} />}
    </View>
  );
}
