import { useMutation, useMutationState } from '@tanstack/react-query';
import { questApi } from '../../../core/endpoints/questApi';
import { markStale } from '../../../core/queries/markStale';
import { qk } from '../../../core/queries/queryKeys';
import { useUserId } from '../../../core/queries/useUserId';
import { readableMessage } from '../../../core/records/envelope';
import { chromeT } from '../../../i18n/uiLocale';
import { toast } from '../../../ui/toasts';

const CLAIM = ['claim-quest-reward'];

/** Collects the reward of a finished quest. It counts as paid only when the server names the amount. */
export function useClaim() {
  const userId = useUserId();
  const { mutate } = useMutation({
    mutationKey: CLAIM,
    async mutationFn(questId: string) {
      const reply = await questApi.claimQuestReward(questId);
      if (reply.code !== 200 || !reply.data) throw new Error(readableMessage(reply));
      return reply.data;
    },
    onSuccess: ({ xpAwarded }) => toast.success(chromeT('profile.claimOk', { xp: xpAwarded })),
    onError: (error) => toast.error(error.message || chromeT('profile.claimFailed')),
    async onSettled(_reply, _error, _questId, _before, { client }) {
      markStale(client, qk.experience(userId));
      // Also after a failure: the server may have paid, and only its answer was lost. The quest stays busy until the
      // list has come, or a second press would ask for the same reward.
      await client.invalidateQueries({ queryKey: qk.dailyQuests(userId) });
    },
  });
  const filters = { mutationKey: CLAIM, status: 'pending' } as const;
  const claiming = useMutationState({ filters, select: ({ state }) => state.variables as string });
  return { claim: mutate, claiming };
}
