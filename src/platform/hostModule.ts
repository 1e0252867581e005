import { type EventSubscription, NativeEventEmitter, NativeModules } from 'react-native';

/** A native module that the host app brings under this name, or null when this build has none. */
export function hostModule<T extends object>(name: string): T | null {
  return (NativeModules[name] as T | undefined) ?? null;
}

export function onHostEvent<T>(module: object, event: string, listener: (payload: T) => void): () => void {
  const emitter = new NativeEventEmitter(module as never);
  const subscription: EventSubscription = emitter.addListener(event, (payload) => listener(payload as T));
  return () => subscription.remove();
}
