import { type EventSubscription, NativeEventEmitter, NativeModules } from 'react-native';

const opened = new Map<string, object>();

/**
 * A native module that the host app brings under this name, or null when this build has none. Its constants become
 * plain members, because newer modules give them only when asked.
 */
export function hostModule<T extends object>(name: string): T | null {
  const held = opened.get(name);
  if (held) return held as T;
  const module = NativeModules[name] as { getConstants?(): object } | undefined;
  if (!module) return null;
  const members = Object.create(module, Object.getOwnPropertyDescriptors(module.getConstants?.() ?? {}));
  opened.set(name, members);
  return members;
}

export function onHostEvent<T>(module: object, event: string, listener: (payload: T) => void): () => void {
  const emitter = new NativeEventEmitter(module as never);
  const subscription: EventSubscription = emitter.addListener(event, (payload) => listener(payload as T));
  return () => subscription.remove();
}
