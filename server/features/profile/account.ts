import { LONGEST_NICKNAME } from '../../../src/core/nickname';
import { changeAccount, toUser } from '../../accounts/accounts';
import { closeSessions, sessionsOf } from '../../accounts/sessions';
import type { Call } from '../../call';
import { forgetAll } from '../../records';

export const info = ({ learner }: Call) => toUser(learner);

/** Clients send the nickname as the user name too; only the one is shown. */
export function changeProfile({ learner, input }: Call): void {
  const avatar = input.maybeText('avatar');
  changeAccount({
    ...learner,
    ...(avatar ? { avatar } : { nickname: input.written('nickname', LONGEST_NICKNAME) }),
  });
}

export function remove({ learner }: Call): void {
  closeSessions(...sessionsOf(learner.id));
  forgetAll(learner.id);
}
