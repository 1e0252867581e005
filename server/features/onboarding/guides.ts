import type { GuideStatus } from '../../../src/core/records/account';
import type { Call } from '../../call';
import { collection, save } from '../../records';

const guides = collection<GuideStatus>('guides');

/** The first-run flow isn't built yet: every account counts as through it. */
export const status = ({ learner, language }: Call): GuideStatus => ({
  native_app_onboarding: true,
  [`native_app_onboarding_${language}`]: true,
  ...guides.get(learner.id),
});

export function complete({ learner, input }: Call): void {
  save(guides.put(learner.id, { ...guides.get(learner.id), [input.text('guideKey')]: true }));
}
