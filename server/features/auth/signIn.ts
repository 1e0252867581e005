import { type Account, createAccount, findAccount, toUser } from '../../accounts/accounts';
import { hashPassword } from '../../accounts/passwords';
import { provesAccount } from '../../accounts/passwordTries';
import { SAMPLE_ACCOUNT } from '../../accounts/sampleAccount';
import { studyLastWeek } from '../../accounts/sampleLearner';
import { closeSessionOf, type Device, exchangeTokens, openSession } from '../../accounts/sessions';
import type { Call } from '../../call';
import { textIn } from '../../content/localized';
import { Input } from '../../input';
import { collection, save } from '../../records';
import { Refusal } from '../../refusal';

/** The client tells learners the same time. */
const CODE_LIFE = 10 * 60_000;
const TRIES = 5;

interface PromisedCode {
  sentAt: number;
  tries: number;
  /** The device that has signed in with it. */
  usedOn?: string;
}

/** Phone numbers that were promised a code. */
const codes = collection<PromisedCode>('codes');

/** A longer name of a device is cut, because everybody can sign in. */
const LONGEST_NAME = 300;

const DEVICE_MEMBERS = [
  'id',
  'name',
  'platform',
  'model',
  'hardwareModel',
  'osVersion',
  'appVariant',
  'appVersion',
] as const;

export function deviceIn({ members }: Input): Device {
  const device = new Input((members.device ?? {}) as Record<string, unknown>);
  return Object.fromEntries(
    DEVICE_MEMBERS.map((name) => [name, device.maybeText(name)?.slice(0, LONGEST_NAME)]),
  );
}

function enter(account: Account, { input, language, now }: Call) {
  if (account.id === SAMPLE_ACCOUNT.id) studyLastWeek(account.id, language, now);
  return openSession(account, deviceIn(input));
}

export async function login(call: Call) {
  const { input } = call;
  const account = findAccount(input.text('identifier'));
  const isRight = await provesAccount(input.text('password'), account);
  if (!account || !isRight)
    throw new Refusal(400, { zh: '账号或密码不正确', en: 'Wrong account or password' });
  return enter(account, call);
}

export function phoneIn(input: Input): string {
  const phone = input.text('phone');
  if (!/^1\d{10}$/.test(phone)) throw new Refusal(400, '请输入正确的手机号');
  return phone;
}

/** No message leaves this machine: every code is the one that `npm start` prints. */
export function promiseCode(phone: string) {
  save(codes.put(phone, { sentAt: Date.now(), tries: 0 }));
  return { sent: true };
}

export const sendCode = ({ input }: Call) => promiseCode(phoneIn(input));

/** The same device may redeem its code twice: it may never have seen the first answer. */
export function redeemCode(phone: string, given: string, device?: string): void {
  const code = codes.get(phone);
  const isSpent = code?.usedOn !== undefined && code.usedOn !== device;
  if (!code || isSpent || Date.now() - code.sentAt > CODE_LIFE || code.tries >= TRIES) {
    throw new Refusal(400, {
      zh: '验证码已过期，请重新获取',
      en: 'This code has expired. Ask for a new one.',
    });
  }
  if (given !== SAMPLE_ACCOUNT.smsCode) {
    save(codes.put(phone, { ...code, tries: code.tries + 1 }));
    throw new Refusal(400, { zh: '验证码不正确', en: 'Wrong code' });
  }
  save(device && !code.usedOn ? codes.put(phone, { ...code, usedOn: device }) : codes.drop(phone));
}

/** What somebody is called who has not said yet. */
export const newName = ({ locale }: Call, ending = ''): string =>
  textIn({ zh: `学习者${ending}`, en: `Learner ${ending}`.trim() }, locale);

/** A phone number that nobody has yet gets an account of its own. */
export function codeLogin(call: Call) {
  const { input } = call;
  const phone = phoneIn(input);
  redeemCode(phone, input.text('code'), deviceIn(input).id);
  const account = findAccount(phone) ?? createAccount({ phone, nickname: newName(call, phone.slice(-4)) });
  return enter(account, call);
}

export function emailIn(input: Input, name: string): string {
  const email = input.written(name, 254);
  if (!/^[^\s@]+@[^\s@.]+(\.[^\s@.]+)+$/.test(email))
    throw new Refusal(
      400,
      { zh: '请输入正确的邮箱地址', en: 'Please enter a valid email address' },
      'INVALID_EMAIL',
    );
  return email;
}

/** A password that somebody chooses. */
export function newPasswordIn(input: Input, name: string): string {
  const password = input.text(name);
  if (password.length < 6)
    throw new Refusal(400, { zh: '密码至少需要 6 位', en: 'The password needs at least 6 characters' });
  return password;
}

export async function register({ input }: Call) {
  const email = emailIn(input, 'identifier');
  const hashed = await hashPassword(newPasswordIn(input, 'password'));
  // Asked after the last wait, so that two registrations at once cannot both find the address free.
  if (findAccount(email))
    throw new Refusal(409, { zh: '该邮箱已注册', en: 'This email already has an account' });
  return toUser(createAccount({ email, nickname: email.split('@', 1)[0], password: hashed }));
}

export const checkIdentifier = ({ input }: Call) => ({
  exists: Boolean(findAccount(input.text('identifier'))),
});

export const refreshToken = ({ input }: Call) =>
  exchangeTokens(input.text('refreshToken'), input.maybeShort('idempotencyId') ?? '');

export function logout({ input }: Call): void {
  closeSessionOf(input.maybeText('refreshToken') ?? '');
}
