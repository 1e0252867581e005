import type { NavigationAction, NavigationState, Router } from '@react-navigation/native';

/**
 * A tab has one home screen, and every link to it leads back there. A second one would cover the open page, and two
 * study pages would write the same day.
 */
export const oneHome =
  (home: string) =>
  <State extends NavigationState, Action extends NavigationAction>(
    router: Router<State, Action>,
  ): Partial<Router<State, Action>> => ({
    getStateForAction(state, action, options) {
      const { type, payload } = action as NavigationAction;
      const leadsHome =
        type === 'NAVIGATE' && payload !== undefined && 'name' in payload && payload.name === home;
      const taken = leadsHome ? { ...action, payload: { ...payload, pop: true } } : action;
      return router.getStateForAction(state, taken, options);
    },
  });
