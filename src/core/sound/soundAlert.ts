import { isMuted } from './microphone';

let show = (_message: string): void => {};

/** Dialogs belong to a room above this one, which installs its own here at start. */
export function setSoundAlert(showAlert: (message: string) => void): void {
  show = showAlert;
}

/** Called when nothing can be heard; returns false, like every failed play. */
export type Explain = (message: string) => false;

/** Tells the learner why nothing is heard, but not during a recording, when silence is wanted. */
export const silentBecause: Explain = (message) => {
  if (!isMuted()) show(message);
  return false;
};

/** For a sound that nobody asked for: its failure is not worth an alert. */
export const silently: Explain = () => false;
