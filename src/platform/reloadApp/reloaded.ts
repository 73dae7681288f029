/** Where a start that is only a reload finds this out. */
export const RELOADED = 'platform.reloaded';
