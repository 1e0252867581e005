import { Linking } from 'react-native';

/** Rejects when nothing on the device opens the address. */
export async function openLink(url: string): Promise<void> {
  await Linking.openURL(url);
}

/** This app's page in the settings of the device. */
export const openSystemSettings = (): Promise<void> => Linking.openSettings();

/** Deep links that reach the running client, the one that started it included. */
export function onDeepLink(listener: (url: string) => void): () => void {
  let live = true;
  Linking.getInitialURL().then(
    (url) => live && url && listener(url),
    () => {},
  );
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => {
    live = false;
    subscription.remove();
  };
}
