import NetInfo from '@react-native-community/netinfo';

/**
 * Reports every change of the connection: false is offline, null is not settled yet. No request is sent to find out.
 */
export function onReachabilityChange(listener: (isConnected: boolean | null) => void): () => void {
  NetInfo.configure({ reachabilityShouldRun: () => false, useNativeReachability: true });
  return NetInfo.addEventListener((state) => listener(state.isConnected));
}
