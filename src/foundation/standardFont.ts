/**
 * Names the generic sans-serif family, the same on each call.
 */
export const standardFont = () => 'sans-serif';
