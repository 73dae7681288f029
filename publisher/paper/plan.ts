import type { Area } from './grid';
import type { Story } from './story';
import { lokal } from './texts/lokal';

export const drawers = { lokal } satisfies Record<string, Story[]>;
export type DrawerName = keyof typeof drawers;

export type PagePlan = { section: string; drawer: DrawerName; areas: Area[] };

export const innerAreas: Area[] = [
  {
    rows: [
      [1, 'article'],
      [
        1,
        {
          columns: [
            [2, 'article'],
            [2, 'article'],
          ],
        },
      ],
    ],
  },
  {
    rows: [
      [
        11,
        {
          columns: [
            [3, 'article'],
            [1, 'article'],
          ],
        },
      ],
      [
        9,
        {
          columns: [
            [2, 'article'],
            [2, 'ad'],
          ],
        },
      ],
    ],
  },
];

const local: PagePlan = { section: 'Lokales', drawer: 'lokal', areas: innerAreas };

export const planPages = (_weekday: number): PagePlan[] => Array.from({ length: 16 }, () => local);
