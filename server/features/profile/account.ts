import { changeAccount, toUser } from '../../accounts/accounts';
import { closeSessions, sessionsOf } from '../../accounts/sessions';
import type { Call } from '../../call';
import type { Input } from '../../input';
import { forgetAll } from '../../records';
import { Refusal } from '../../refusal';

export const info = ({ learner }: Call) => toUser(learner);

/** Clients send the nickname as the user name too; only the one is shown. */
function nicknameIn(input: Input): string {
  const nickname = input.maybeText('nickname')?.trim();
  if (!nickname) throw new Refusal(400, { zh: '昵称不能为空', en: 'Please enter a name' });
  if (nickname.length > 20)
    throw new Refusal(400, { zh: '昵称最多 20 个字', en: 'A name can have 20 characters at most' });
  return nickname;
}

export function changeProfile({ learner, input }: Call): void {
  const avatar = input.maybeText('avatar');
  changeAccount({ ...learner, ...(avatar ? { avatar } : { nickname: nicknameIn(input) }) });
}

export function remove({ learner }: Call): void {
  closeSessions(...sessionsOf(learner.id));
  forgetAll(learner.id);
}
