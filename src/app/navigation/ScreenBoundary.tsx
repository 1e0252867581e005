import { NavigationContext } from '@react-navigation/native';
import { Component, type ReactNode, use } from 'react';
import { View } from 'react-native';
import { useUiLocale } from '../../i18n/uiLocale';
import { Button } from '../../ui/Button';
import { ErrorState } from '../../ui/ErrorState';

interface Props {
  onRetry: () => void;
  children: ReactNode;
}

/** Keeps a fault of one screen, or of fetching its code, away from the rest of the client. */
export class ScreenBoundary extends Component<Props, { failed: boolean }> {
  override state = { failed: false };

  static getDerivedStateFromError() {
    return { failed: true };
  }

  override render() {
    return this.state.failed ? <Failure onRetry={this.props.onRetry} /> : this.props.children;
  }
}

/** The header with the way back belongs to the screen that is missing: without a connection nothing else leads away. */
function Failure({ onRetry }: Pick<Props, 'onRetry'>) {
  const { t } = useUiLocale();
  const navigation = use(NavigationContext);
  return (
    <View style={{ flex: 1, justifyContent: 'center', alignItems: 'center', gap: 16, padding: 24 }}>
      <ErrorState onRetry={onRetry} />
      {navigation?.canGoBack() && (
        <Button tone="neutral" label={t('common.back')} onPress={navigation.goBack} />
      )}
    </View>
  );
}
