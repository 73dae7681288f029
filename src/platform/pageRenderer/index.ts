/** On Android the renderer lives and starts with the view of a page. */
export const prepareRenderer = async (): Promise<void> => {};
