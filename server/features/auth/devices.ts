import { closeSessions, sessionsOf } from '../../accounts/sessions';
import type { Call } from '../../call';
import { Refusal } from '../../refusal';

/** The learner's sessions in this edition, the latest first. */
const ownSessions = ({ learner, session }: Call) =>
  sessionsOf(learner.id)
    .filter(({ device }) => device.appVariant === session.device.appVariant)
    .sort((a, b) => b.lastSeenAt.localeCompare(a.lastSeenAt));

export function list(call: Call) {
  const devices = ownSessions(call).map(({ id, device, lastSeenAt, authorizedAt }) => {
    const { name, platform, model, hardwareModel, osVersion, appVariant, appVersion } = device;
    const isCurrent = id === call.session.id;
    return {
      id,
      name,
      platform,
      model,
      hardwareModel,
      osVersion,
      appVariant,
      appVersion,
      lastSeenAt,
      authorizedAt,
      isCurrent,
    };
  });
  return { limit: 0, devices };
}

export function remove(call: Call): void {
  const wanted = call.input.text('id');
  const found = ownSessions(call).find(({ id }) => id === wanted);
  if (!found) throw new Refusal(404, { zh: '找不到这台设备', en: 'This device is no longer signed in' });
  closeSessions(found);
}
