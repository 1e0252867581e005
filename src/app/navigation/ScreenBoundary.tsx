import { Component, type ReactNode } from 'react';
import { View } from 'react-native';
import { ErrorState } from '../../ui/ErrorState';
import { WayBack } from './WayBack';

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
    if (!this.state.failed) return this.props.children;
    return (
      <View style={{ flex: 1, justifyContent: 'center', alignItems: 'center', gap: 16, padding: 24 }}>
        <ErrorState onRetry={this.props.onRetry} />
        <WayBack />
      </View>
    );
  }
}
