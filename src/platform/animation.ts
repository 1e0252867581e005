/** Core animations run on the phone's native side. */
export const NATIVE_DRIVER: boolean = true;
