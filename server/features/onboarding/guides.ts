import type { GuideStatus } from '../../../src/core/records/account';
import type { Call } from '../../call';
import { collection, save } from '../../records';
import { wasHereBefore } from '../../study/formerLearners';

const guides = collection<GuideStatus>('guides');

/** Guides that the client has reported as done. Earlier learners count as through the first run. */
export const status = ({ learner, language }: Call): GuideStatus => ({
  ...(wasHereBefore(learner.id, language) && { [`native_app_onboarding_${language}`]: true }),
  ...guides.get(learner.id),
});

export function complete({ learner, input }: Call): void {
  save(guides.put(learner.id, { ...guides.get(learner.id), [input.text('guideKey')]: true }));
}
