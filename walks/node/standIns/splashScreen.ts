/**
 * Both resolve without doing anything, so awaiting them holds nothing up.
 */
export const preventAutoHideAsync = async (): Promise<void> => {};
export const hideAsync = async (): Promise<void> => {};
