import { useUiLocale } from '../i18n/uiLocale';
import { HeaderButton } from './HeaderButton';
import { Moon, Sun } from './icons';
import { useAppTheme } from './theme/useAppTheme';

export function ThemeToggleButton() {
  const { isDark, toggle } = useAppTheme();
  const { t } = useUiLocale();
  return (
    <HeaderButton
      icon={isDark ? Sun : Moon}
      accessibilityLabel={t(isDark ? 'auth.a11y.themeLight' : 'auth.a11y.themeDark')}
      onPress={toggle}
    />
  );
}
