import { changeAccount, findAccount, toUser } from '../accounts/accounts';
import { hashPassword, isPassword } from '../accounts/passwords';
import { closeSessions, sessionsOf } from '../accounts/sessions';
import type { Call } from '../call';
import type { Input } from '../input';
import { forgetAll } from '../records';
import { Refusal } from '../refusal';
import { emailIn, newPasswordIn } from './signIn';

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

export const passwordState = ({ learner }: Call) => ({ hasPassword: Boolean(learner.password) });

// A wrong password is refused with 400: a 401 would end the session.

export async function changePassword({ learner, input }: Call): Promise<void> {
  const isRight = !learner.password || (await isPassword(input.text('currentPassword'), learner.password));
  if (!isRight) throw new Refusal(400, { zh: '当前密码不正确', en: 'Your current password is wrong' });
  changeAccount({ ...learner, password: await hashPassword(newPasswordIn(input, 'newPassword')) });
}

export async function changeEmail({ learner, input }: Call): Promise<void> {
  const email = emailIn(input, 'email');
  const isRight = !learner.password || (await isPassword(input.text('password'), learner.password));
  if (!isRight) throw new Refusal(400, { zh: '密码不正确', en: 'Wrong password' });
  const owner = findAccount(email);
  if (owner && owner.id !== learner.id)
    throw new Refusal(409, { zh: '该邮箱已被使用', en: 'This email is already in use' });
  changeAccount({ ...learner, email });
}
