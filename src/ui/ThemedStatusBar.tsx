import { StatusBar } from '../platform/StatusBar';
import { useAppTheme } from './theme/useAppTheme';

/** Keeps the system's bar readable on the page below it. */
export function ThemedStatusBar() {
  const { isDark, colors } = useAppTheme();
  return <StatusBar isDark={isDark} background={colors.bg} />;
}
