import { onAppActiveChange } from '../../platform/appState';

/**
 * Calls back whenever the day may have turned: at its end, when the app comes back to the front, and once a minute
 * in any case, since nobody tells when the device's clock is set.
 */
export function watchDay(onChange: () => void, nextDay: () => number) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  function check(): void {
    clearTimeout(timer);
    onChange();
    const wait = nextDay() - Date.now() + 20;
    timer = setTimeout(check, Math.max(20, Math.min(60_000, wait)));
  }
  const forgetApp = onAppActiveChange((active) => active && check());
  check();
  return {
    check,
    stop(): void {
      clearTimeout(timer);
      forgetApp();
    },
  };
}
