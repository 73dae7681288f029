/** What a web view, a player or an image loads to show a file of the device. */
export const fileUrl = (path: string): string => `file://${path.split('/').map(encodeURIComponent).join('/')}`;
