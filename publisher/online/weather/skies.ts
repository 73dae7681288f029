/** Kinds of weather, by the code and the picture's name that the weather service gives them. */
export const skies = {
  113: { name: 'sonnig', clouds: 0, rain: 0 },
  116: { name: 'heiter', clouds: 2, rain: 0 },
  122: { name: 'bedeckt', clouds: 5, rain: 0 },
  296: { name: 'regen', clouds: 5, rain: 60 },
} as const;

export type SkyCode = keyof typeof skies;
export type Sky = (typeof skies)[SkyCode];

export const skyCodes = Object.keys(skies).map(Number) as SkyCode[];

export const isSkyCode = (code: number): code is SkyCode => code in skies;
