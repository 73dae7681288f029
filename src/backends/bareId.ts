/** Page boxes carry some ids as JSON text, where an id that is no number stands in quotes. */
export const bareId = (id: string): string => id.replace(/^"|"$/g, '');
