import { NavigationContainer } from '@react-navigation/native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { UiLocaleProvider } from '../../i18n/uiLocale';
import { AppDialogHost } from '../AppDialogHost';
import { LayerHost } from '../layers/LayerHost';
import { ThemedStatusBar } from '../ThemedStatusBar';
import { ToastHost } from '../ToastHost';
import { ThemeProvider } from '../theme/ThemeProvider';
import { GalleryPage } from './GalleryPage';

/** Every component in its states: the place to judge the look. */
export function Gallery() {
  return (
    <SafeAreaProvider>
      <UiLocaleProvider>
        <ThemeProvider>
          <ThemedStatusBar />
          <NavigationContainer documentTitle={{ enabled: false }}>
            <LayerHost>
              <GalleryPage />
            </LayerHost>
          </NavigationContainer>
          <AppDialogHost />
          <ToastHost />
        </ThemeProvider>
      </UiLocaleProvider>
    </SafeAreaProvider>
  );
}
