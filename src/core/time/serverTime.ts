/**
 * The header counts whole seconds and a reply takes time, so a smaller difference is no fault of the device's clock.
 */
const TOLERANCE = 30_000;

let error = 0;

/** How far this device's clock is behind the server's, as far as replies have told. */
export const clockError = (): number => error;

/** The server's time: a device's own clock may be hours off. */
export const serverNow = (): number => Date.now() + error;

/** Takes over the time at which a reply was sent. */
export function heedServerTime(date: string | null): void {
  const told = Date.parse(date ?? '') - Date.now();
  if (Math.abs(told - error) > TOLERANCE) error = Math.abs(told) > TOLERANCE ? told : 0;
}
