import type { NavigationAction, NavigationState, Router } from '@react-navigation/native';

type Payload = { payload?: object };

/** Lets "navigate" return to a screen that is open already, and close what lies above it. */
export const returnToOpenScreens = <State extends NavigationState, Action extends NavigationAction>(
  router: Router<State, Action>,
): Partial<Router<State, Action>> => ({
  getStateForAction(state, action, options) {
    const { payload }: Payload = action;
    const isPlain = action.type === 'NAVIGATE' && payload !== undefined && !('pop' in payload && payload.pop);
    return router.getStateForAction(
      state,
      isPlain ? { ...action, payload: { ...payload, pop: true } } : action,
      options,
    );
  },
});
