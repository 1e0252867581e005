/**
 * Finds or installs the browser for tests; `undefined` means none was found on the PATH.
 */
export function browserPath(): string | undefined;
export function installBrowser(): boolean;
