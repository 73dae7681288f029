/** On Android the app lies on the device anyway. */
export const keepApp = async (): Promise<void> => {};
