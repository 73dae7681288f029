/** On tablets, lists keep to the middle: a value at the far edge would be hard to match with its label. */
export const listWidth = { width: '100%', maxWidth: 800, alignSelf: 'center' } as const;
