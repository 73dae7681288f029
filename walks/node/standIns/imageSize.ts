/**
 * Gives 700 by 1000 for whatever image is asked about.
 */
export const measureImage = async () => ({ width: 700, height: 1000 });
