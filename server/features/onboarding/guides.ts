import type { GuideStatus } from '../../../src/core/records/account';
import type { Call } from '../../call';
import { collection, save } from '../../records';
import { Refusal } from '../../refusal';
import { wasHereBefore } from '../../study/formerLearners';

/** The first run: of all languages, or of one. */
const GUIDE = /^native_app_onboarding(?:_[a-z]{2,3})?$/;

const guides = collection<GuideStatus>('guides');

/** Guides that the client has reported as done. Earlier learners count as through the first run. */
export const status = ({ learner, language }: Call): GuideStatus => ({
  ...(wasHereBefore(learner.id, language) && { [`native_app_onboarding_${language}`]: true }),
  ...guides.get(learner.id),
});

export function complete({ learner, input }: Call): void {
  const guideKey = input.text('guideKey');
  if (!GUIDE.test(guideKey)) throw new Refusal(400, '引导无效');
  save(guides.put(learner.id, { ...guides.get(learner.id), [guideKey]: true }));
}
