import { type ComponentType, lazy, Suspense, useEffect, useState } from 'react';
import { fetchMessages } from '../i18n/messages';
import { runAfterInteractions } from '../platform/afterInteractions';

const unfetched = new Set<() => Promise<unknown>>();

/**
 * A part of a screen that is not seen at first, such as a sheet. Its code comes once the first screen stands, or when
 * the part is drawn before that.
 */
export function laterPart<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
): ComponentType<Props> {
  let part: ComponentType<Props> | undefined;
  async function fetchPart() {
    const [loaded] = await Promise.all([load(), fetchMessages()]);
    part = loaded;
    return { default: loaded };
  }
  unfetched.add(fetchPart);
  // biome-ignore lint/correctness/noComponentHookFactories: it is called once for each part, outside of any component
  return function LaterPart(props: Props) {
    const [Part] = useState(() => part ?? lazy(fetchPart));
    return (
      <Suspense fallback={null}>
        <Part {...props} />
      </Suspense>
    );
  };
}

/** Code that may wait until the first screen stands. */
export const fetchLater = (load: () => Promise<unknown>): unknown => unfetched.add(load);

/** One after the other, so that what the learner asks for meanwhile does not wait long. */
async function fetchTheRest(): Promise<void> {
  // Whoever measures a start counts what was fetched before.
  performance.mark('first-screen-stands');
  for (const load of unfetched) {
    unfetched.delete(load);
    // Drawing it tries again.
    await load().catch(() => {});
  }
}

/** To be called by a first screen: from the moment it can be used, all that could wait comes in the background. */
export function useFirstScreenStands(isUsable: boolean): void {
  useEffect(() => {
    if (!isUsable) return;
    let callOff = () => {};
    const frame = requestAnimationFrame(() => {
      callOff = runAfterInteractions(() => void fetchTheRest());
    });
    return () => {
      cancelAnimationFrame(frame);
      callOff();
    };
  }, [isUsable]);
}
