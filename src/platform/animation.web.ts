/** The browser has no native side; its animations run in script. */
export const NATIVE_DRIVER: boolean = false;
