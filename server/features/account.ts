import { changeAccount, deleteAccount, findAccount, toUser } from '../accounts/accounts';
import { hashPassword, isPassword } from '../accounts/passwords';
import { closeSessions, sessionsOf } from '../accounts/sessions';
import type { Call } from '../call';
import type { Input } from '../input';
import { Refusal } from '../refusal';
import { forgetPicture } from './pictures';

export const info = ({ learner }: Call) => toUser(learner);

/** Clients send the nickname as the user name too; only the one is shown. */
function nicknameIn(input: Input): string {
  const nickname = input.maybeText('nickname')?.trim();
  if (!nickname) throw new Refusal(400, '昵称不能为空');
  if (nickname.length > 20) throw new Refusal(400, '昵称最多 20 个字');
  return nickname;
}

export function changeProfile({ learner, input }: Call): void {
  const avatar = input.maybeText('avatar');
  changeAccount({ ...learner, ...(avatar ? { avatar } : { nickname: nicknameIn(input) }) });
}

export function remove({ learner }: Call): void {
  closeSessions(...sessionsOf(learner.id));
  deleteAccount(learner.id);
  forgetPicture(learner.id);
}

export const passwordState = ({ learner }: Call) => ({ hasPassword: Boolean(learner.password) });

// A wrong password is refused with 400: a 401 would end the session.

export async function changePassword({ learner, input }: Call): Promise<void> {
  const isRight = !learner.password || (await isPassword(input.text('currentPassword'), learner.password));
  if (!isRight) throw new Refusal(400, '当前密码不正确');
  const next = input.text('newPassword');
  if (next.length < 6) throw new Refusal(400, '密码至少需要 6 位');
  changeAccount({ ...learner, password: await hashPassword(next) });
}

export async function changeEmail({ learner, input }: Call): Promise<void> {
  const email = input.text('email').trim();
  const isRight = !learner.password || (await isPassword(input.text('password'), learner.password));
  if (!isRight) throw new Refusal(400, '密码不正确');
  const owner = findAccount(email);
  if (owner && owner.id !== learner.id) throw new Refusal(409, '该邮箱已被使用');
  changeAccount({ ...learner, email });
}
