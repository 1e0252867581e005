import { Refusal } from '../refusal';
import type { Account } from './accounts';
import { isPassword } from './passwords';

const FREE_TRIES = 10;
const FIRST_WAIT = 5;
const LONGEST_WAIT = 60;

/** Wrong passwords in a row, by account, and the moment from which the next one is looked at. */
const tries = new Map<string, { wrong: number; from: number }>();

/** Whether this is the account's password. Whoever goes on guessing waits, longer each time. */
export async function provesAccount(password: string, account: Account | undefined): Promise<boolean> {
  if (!account) return isPassword(password, undefined);
  const { wrong, from } = tries.get(account.id) ?? { wrong: 0, from: 0 };
  const seconds = Math.ceil((from - Date.now()) / 1000);
  if (seconds > 0) {
    throw new Refusal(
      400,
      {
        zh: `密码错误次数过多，请 ${seconds} 秒后再试`,
        en: `Too many wrong passwords. Try again in ${seconds} second${seconds === 1 ? '' : 's'}.`,
      },
      'TOO_MANY_PASSWORDS',
    );
  }
  // Counted before the password is checked, so that many tries sent at once cannot slip past the limit.
  const wait =
    wrong + 1 < FREE_TRIES ? 0 : Math.min(LONGEST_WAIT, FIRST_WAIT * 2 ** (wrong + 1 - FREE_TRIES));
  tries.set(account.id, { wrong: wrong + 1, from: Date.now() + 1000 * wait });
  const isRight = await isPassword(password, account.password);
  if (isRight) tries.delete(account.id);
  return isRight;
}
