import { nameOf, sightOf } from './sight.mjs';
import { touchOf } from './touch.mjs';

/** Somebody who holds the phone. `account` is theirs alone: an address and a password that the server knows. */
export function learnerAt(phone, account) {
  const sight = sightOf(phone);
  return { account, nameOf, ...sight, ...touchOf(phone, sight) };
}
