import { View } from 'react-native';
import type { Operation } from '../useOperation';
import { AuthErrorText } from './AuthErrorText';
import { AuthFilledButton } from './AuthFilledButton';

interface Props {
  operation: Operation;
  title: string;
  loadingTitle?: string;
  /** What the learner has typed is complete. */
  isReady: boolean;
  onPress: () => void;
}

/** The panel's main button, under the line that tells why its last operation failed. */
export function PanelAction({ operation, title, loadingTitle, isReady, onPress }: Props) {
  const { isBusy, message } = operation;
  return (
    <View style={{ marginTop: 10, gap: 10 }}>
      {message && <AuthErrorText message={message} />}
      <AuthFilledButton
        title={title}
        loadingTitle={loadingTitle}
        enabled={isReady && !isBusy}
        loading={isBusy}
        onPress={onPress}
      />
    </View>
  );
}
