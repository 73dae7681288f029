import { type Area, mirror } from './grid';
import type { Story } from './story';
import { kultur } from './texts/kultur';
import { leben } from './texts/leben';
import { lokal } from './texts/lokal';
import { magazin } from './texts/magazin';
import { meinung } from './texts/meinung';
import { region } from './texts/region';
import { raetsel, tabelle, termine, wetter } from './texts/service';
import { sport } from './texts/sport';
import { welt } from './texts/welt';
import { wirtschaft } from './texts/wirtschaft';
import { wissen } from './texts/wissen';

/** `step` is how far the drawer moves on from day to day, so that neighbouring days differ. */
export const drawers = {
  lokal: { stories: lokal, step: 11 },
  region: { stories: region, step: 4 },
  welt: { stories: welt, step: 7 },
  wirtschaft: { stories: wirtschaft, step: 3 },
  sport: { stories: sport, step: 5 },
  kultur: { stories: kultur, step: 3 },
  wissen: { stories: wissen, step: 2 },
  leben: { stories: leben, step: 3 },
  meinung: { stories: meinung, step: 3 },
  magazin: { stories: magazin, step: 1 },
  raetsel: { stories: raetsel, step: 0 },
  termine: { stories: termine, step: 0 },
  tabelle: { stories: tabelle, step: 0 },
  wetter: { stories: wetter, step: 0 },
} satisfies Record<string, { stories: Story[]; step: number }>;

export type DrawerName = keyof typeof drawers;

export type PagePlan = {
  section: string;
  /** For the largest article, the next one and so on; the last serves for the rest. */
  drawers: DrawerName[];
  areas: Area[];
  /** Differs from edition to edition. */
  local?: boolean;
};

const a = 'article';
const both = (...areas: Area[]): Area[] => areas.flatMap((area) => [area, mirror(area)]);

const three: Area[] = both(
  {
    rows: [
      [1, a],
      [
        1,
        {
          columns: [
            [2, a],
            [2, a],
          ],
        },
      ],
    ],
  },
  {
    rows: [
      [
        9,
        {
          columns: [
            [2, a],
            [2, a],
          ],
        },
      ],
      [10, a],
    ],
  },
  {
    columns: [
      [
        2,
        {
          rows: [
            [10, a],
            [9, a],
          ],
        },
      ],
      [
        2,
        {
          rows: [
            [13, a],
            [6, 'ad'],
          ],
        },
      ],
    ],
  },
);
const four: Area[] = both(
  {
    rows: [
      [
        11,
        {
          columns: [
            [3, a],
            [1, a],
          ],
        },
      ],
      [
        9,
        {
          columns: [
            [2, a],
            [2, a],
          ],
        },
      ],
    ],
  },
  {
    rows: [
      [
        9,
        {
          columns: [
            [2, a],
            [2, a],
          ],
        },
      ],
      [
        10,
        {
          columns: [
            [1, a],
            [3, a],
          ],
        },
      ],
    ],
  },
  {
    columns: [
      [
        2,
        {
          rows: [
            [11, a],
            [9, a],
          ],
        },
      ],
      [
        2,
        {
          rows: [
            [8, a],
            [9, a],
            [3, 'ad'],
          ],
        },
      ],
    ],
  },
);
const two: Area[] = both(
  {
    rows: [
      [11, a],
      [
        9,
        {
          columns: [
            [2, a],
            [2, 'ad'],
          ],
        },
      ],
    ],
  },
  {
    rows: [
      [5, 'ad'],
      [
        15,
        {
          columns: [
            [2, a],
            [2, a],
          ],
        },
      ],
    ],
  },
);
const puzzles: Area[] = both({
  columns: [
    [
      2,
      {
        rows: [
          [1, a],
          [1, a],
        ],
      },
    ],
    [
      2,
      {
        rows: [
          [5, a],
          [5, 'ad'],
        ],
      },
    ],
  ],
});
const market: Area[] = both({
  rows: [
    [
      6,
      {
        columns: [
          [2, 'ad'],
          [2, 'ad'],
        ],
      },
    ],
    [
      8,
      {
        columns: [
          [1, 'ad'],
          [3, 'ad'],
        ],
      },
    ],
    [
      6,
      {
        columns: [
          [2, 'ad'],
          [1, 'ad'],
          [1, 'ad'],
        ],
      },
    ],
  ],
});
const covers: Area[] = both(
  {
    rows: [
      [12, a],
      [
        8,
        {
          columns: [
            [2, a],
            [1, a],
            [1, a],
          ],
        },
      ],
    ],
  },
  {
    columns: [
      [
        3,
        {
          rows: [
            [13, a],
            [7, a],
          ],
        },
      ],
      [
        1,
        {
          rows: [
            [1, a],
            [1, a],
          ],
        },
      ],
    ],
  },
  {
    rows: [
      [
        7,
        {
          columns: [
            [2, a],
            [2, a],
          ],
        },
      ],
      [12, a],
    ],
  },
  {
    rows: [
      [
        12,
        {
          columns: [
            [3, a],
            [1, a],
          ],
        },
      ],
      [
        8,
        {
          columns: [
            [2, a],
            [2, a],
          ],
        },
      ],
    ],
  },
  {
    columns: [
      [2, a],
      [
        2,
        {
          rows: [
            [1, a],
            [1, a],
          ],
        },
      ],
    ],
  },
);

const page = (section: string, drawer: DrawerName | DrawerName[], areas: Area[], local = false): PagePlan => ({
  section,
  drawers: [drawer].flat(),
  areas,
  local,
});

const ads = page('Markt', 'leben', market);
const poster = page('Anzeige', 'leben', ['ad']);

/** Sixteen pages at least; more on Mondays for the sport and towards the weekend for everything else. */
function dailyPages(town: string, weekday: number): PagePlan[] {
  const monday = weekday === 1;
  const long = monday || weekday > 3;
  const saturday = weekday === 6;
  return [
    page('Titelseite', ['lokal', 'region', 'welt', 'lokal'], covers, true),
    page('Meinung', 'meinung', three),
    page('Das Tal', 'region', three),
    page('Welt', 'welt', three),
    page('Wirtschaft', 'wirtschaft', three),
    ...(long ? [poster] : []),
    page(town, 'lokal', three, true),
    page(town, 'lokal', four, true),
    ...(long ? [page(town, 'lokal', two, true)] : []),
    page('Termine', 'termine', two, true),
    ...(saturday ? [ads, page('Leben', 'leben', two)] : []),
    page('Sport', 'sport', three),
    page('Sport', ['tabelle', 'sport'], two),
    ...(monday ? [page('Sport', 'sport', three)] : []),
    page('Kultur', 'kultur', three),
    ...(saturday ? [page('Kultur', 'kultur', two), page('Wissen', 'wissen', two)] : []),
    page('Wissen', 'wissen', two),
    ...(long && !monday ? [ads] : []),
    page('Leben', 'leben', three),
    page('Rätsel', 'raetsel', puzzles),
    page('Panorama', ['welt', 'wetter', 'welt'], three),
  ];
}

const single: Area[] = [a];
const withAd: Area[] = [
  {
    rows: [
      [15, a],
      [5, 'ad'],
    ],
  },
];

const supplementPages: PagePlan[] = [
  page('Titelseite', 'magazin', single),
  poster,
  page('Menschen', 'magazin', single),
  page('Unterwegs', 'magazin', withAd),
  page('Unterwegs', 'magazin', single),
  page('Küche', 'magazin', withAd),
  page('Garten', 'magazin', single),
  page('Menschen', 'magazin', single),
  page('Nachtleben', 'magazin', withAd),
  page('Zuhause', 'magazin', single),
  page('Handwerk', 'magazin', withAd),
  page('Draußen', 'magazin', single),
  page('Unterwegs', 'magazin', withAd),
  page('Bewegung', 'magazin', single),
  page('Rätsel', 'raetsel', puzzles),
  poster,
];

export const planPages = (town: string | undefined, weekday: number): PagePlan[] =>
  town ? dailyPages(town, weekday) : supplementPages;
