import { QueryClientProvider } from '@tanstack/react-query';
import { render } from '@testing-library/react';
import type { ReactNode } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { queryClient } from '../../core/queries/queryClient';
import { UiLocaleProvider } from '../../i18n/uiLocale';
import { ThemeProvider } from '../theme/ThemeProvider';
import { LayerHost } from './LayerHost';

const METRICS = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};

/** For tests: a screen with everything that sheets, dialogs and toasts need around it. */
export const renderWithLayers = (screen: ReactNode) =>
  render(screen, {
    wrapper: ({ children }) => (
      <SafeAreaProvider initialMetrics={METRICS}>
        <UiLocaleProvider>
          <ThemeProvider>
            <QueryClientProvider client={queryClient}>
              <LayerHost>{children}</LayerHost>
            </QueryClientProvider>
          </ThemeProvider>
        </UiLocaleProvider>
      </SafeAreaProvider>
    ),
  });
