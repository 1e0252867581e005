import { type ComponentType, lazy, Suspense, useEffect, useState } from 'react';
import { fetchMessages } from '../i18n/messages';
import { runAfterInteractions } from '../platform/afterInteractions';
import { fetchFonts } from '../platform/fonts';

const unfetched = new Set<() => Promise<unknown>>();

function partOf<Props extends object>(load: () => Promise<ComponentType<Props>>) {
  let part: ComponentType<Props> | undefined;
  async function fetchPart() {
    part = await load();
    return { default: part };
  }
  // biome-ignore lint/correctness/noComponentHookFactories: it is called once for each part, outside of any component
  function Part(props: Props) {
    const [Loaded] = useState(() => part ?? lazy(fetchPart));
    return (
      <Suspense fallback={null}>
        <Loaded {...props} />
      </Suspense>
    );
  }
  return { fetchPart, Part };
}

/** A part whose code comes when it is drawn. What could not be had is asked for anew the next time. */
export const lazyPart = <Props extends object>(load: () => Promise<ComponentType<Props>>) =>
  partOf(load).Part;

/**
 * A part of a screen that is not seen at first, such as a sheet. Its code comes once the first screen stands, or when
 * the part is drawn before that.
 */
export function laterPart<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
): ComponentType<Props> {
  const { fetchPart, Part } = partOf(async () => (await Promise.all([load(), fetchMessages()]))[0]);
  unfetched.add(fetchPart);
  return Part;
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
  fetchFonts();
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
