import { View } from 'react-native';
import { UiLocaleProvider, useUiLocale } from '../i18n/uiLocale';
import { Text } from '../ui/Text';
import { ThemeProvider } from '../ui/theme/ThemeProvider';

function Hello() {
  const { t } = useUiLocale();
  return (
    <View style={{ padding: 40 }}>
      <Text>{t('nav.study')}</Text>
    </View>
  );
}

export function App() {
  return (
    <UiLocaleProvider>
      <ThemeProvider>
        <Hello />
      </ThemeProvider>
    </UiLocaleProvider>
  );
}
