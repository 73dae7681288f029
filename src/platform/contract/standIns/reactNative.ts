/** What the platform's files without views take from React Native. */
export const AppState = { currentState: 'active', addEventListener: () => ({ remove() {} }) };
export const Share = { share: async () => ({ action: 'sharedAction' }), dismissedAction: 'dismissedAction' };
