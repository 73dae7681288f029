export type DesignValue = { label: 'dark' | 'light' | 'system'; title: string };

const designValues: DesignValue[] = [
  { label: 'dark', title: 'Dunkel' },
  { label: 'light', title: 'Hell' },
  { label: 'system', title: 'System' },
];

/** The designs that a reader can choose, in the order shown. */
export const designValueList = () => designValues;
