/** Whether the browser's address names nothing within the app. */
export const isStartPage = (): boolean => window.location.href === `${window.location.origin}/`;
