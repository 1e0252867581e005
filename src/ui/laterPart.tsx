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

/** A part whose code is loaded when it is first drawn. A failed download is tried again the next time. */
export const lazyPart = <Props extends object>(load: () => Promise<ComponentType<Props>>) =>
  partOf(load).Part;

/**
 * A part that is not visible at first, such as a sheet. Its code is loaded after the first screen, or when the part is
 * drawn before that.
 */
export function laterPart<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
): ComponentType<Props> {
  const { fetchPart, Part } = partOf(async () => (await Promise.all([load(), fetchMessages()]))[0]);
  unfetched.add(fetchPart);
  return Part;
}

/** Registers code that can wait until the first screen is usable. */
export const fetchLater = (load: () => Promise<unknown>): unknown => unfetched.add(load);

/** One after another, so that the learner's own requests do not have to wait long. */
async function fetchTheRest(): Promise<void> {
  // For measurements: what was fetched before this mark belongs to the start.
  performance.mark('first-screen-stands');
  for (const load of unfetched) {
    unfetched.delete(load);
    // If this fails, drawing the part tries again.
    await load().catch(() => {});
  }
  fetchFonts();
}

/** To be called by a first screen. Once it is usable, all registered code is loaded in the background. */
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
