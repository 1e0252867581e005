/** Turns the switches under "/test/" on. Nothing outside a test run sets it. */
export const TEST_MODE = process.env.NORVA_TEST === '1';
