/**
 * Resolves at once and starts nothing.
 */
export const prepareRenderer = async (): Promise<void> => {};
