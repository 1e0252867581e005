import { inTurn } from './inTurn';

/** Runs the task while no other of that name runs on this device. A phone has only one client. */
export const exclusively = inTurn;
