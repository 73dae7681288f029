/** The kinds of e-paper server, by the names that publishers give them. */
export const InterfaceType = {
  InterfaceHugo: 'hugo',
  InterfaceFCMS: 'fcms',
  InterfaceZarn: 'zarn',
  /** For any other name: nothing is loaded. */
  InterfaceUnknown: 'unknown',
} as const;
export type InterfaceType = (typeof InterfaceType)[keyof typeof InterfaceType];

const { InterfaceUnknown, ...known } = InterfaceType;
export const serverKinds = Object.values(known);
export type ServerKind = (typeof serverKinds)[number];
