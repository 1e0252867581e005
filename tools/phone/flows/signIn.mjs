import { flow } from '../flow.mjs';
import { enterAsGuest } from '../learner/steps.mjs';

flow('the way around the sign-in can be pressed on a phone held sideways', enterAsGuest, {
  size: { width: 740, height: 360 },
});
