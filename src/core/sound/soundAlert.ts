import { isMuted } from './microphone';

let show = (_message: string): void => {};

/** Dialogs belong to a room above this one, which puts its own in here at start. */
export function setSoundAlert(showAlert: (message: string) => void): void {
  show = showAlert;
}

/** What happens when nothing can be heard; answers false, as every play that fails does. */
export type Explain = (message: string) => false;

/** Tells the learner why nothing is heard, unless they are recording: then silence is what they want. */
export const silentBecause: Explain = (message) => {
  if (!isMuted()) show(message);
  return false;
};

/** For a sound that nobody asked for: its failure is not worth an alert. */
export const silently: Explain = () => false;
