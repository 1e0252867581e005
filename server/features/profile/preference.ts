import type { CantoneseContentPreference } from '../../../src/core/cantonesePreference';
import type { UserPreference } from '../../../src/core/records/account';
import type { Call } from '../../call';
import type { Input } from '../../input';
import { collection, save } from '../../records';
import { Refusal } from '../../refusal';

const preferences = collection<UserPreference>('preferences');

/** The form in which the learner reads Cantonese, unless a request asks for another. */
export function cantoneseFor(input: Input, userId = ''): CantoneseContentPreference {
  const kept = preferences.get(userId)?.contentVariants?.yue;
  return {
    script: (input.maybeText('script') ?? kept?.script) === 'hans' ? 'hans' : 'hant',
    dialect: (input.maybeText('dialect') ?? kept?.dialect) === 'gz' ? 'gz' : 'hk',
  };
}

export const read = ({ learner }: Call): UserPreference => preferences.get(learner.id) ?? {};

export function changeContentVariant({ learner, input, language }: Call): void {
  const old = preferences.get(learner.id);
  const script = input.oneOf('script', ['hant', 'hans']);
  const dialect = input.oneOf('dialect', ['hk', 'gz']);
  if (!script || !dialect) throw new Refusal(400, '内容偏好无效');
  const variant = { script, dialect };
  save(
    preferences.put(learner.id, {
      ...old,
      contentVariants: { ...old?.contentVariants, [language]: variant },
    }),
  );
}
