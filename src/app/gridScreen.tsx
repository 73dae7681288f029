import type { ComponentProps } from 'react';
import { GridScreen as Screen } from '@/grid/GridScreen';
import { type GridParts, GridPartsContext } from '@/grid/gridParts';
import { findPage } from '@/pdf/pages/findPage';
import { PublicationStateIcon } from '@/publications/removal/PublicationStateIcon';
import { VersionPrompt } from '@/settings/version/VersionPrompt';
import { lazyComponent } from '@/ui/lazyComponent';
import { cellTypes } from './cellTypes';

const WeatherView = lazyComponent(() => import('@/cells/weather/WeatherView').then((file) => file.WeatherView));

const parts: GridParts = {
  cellTypes,
  WeatherView,
  VersionPrompt,
  PublicationStateIcon,
  // Its code comes with the first link to a page.
  findPage: (state, query) => findPage(state, query),
};

/** A grid screen with all the cells that the app has. */
export const GridScreen = (props: ComponentProps<typeof Screen>) => (
  <GridPartsContext value={parts}>
    <Screen {...props} />
  </GridPartsContext>
);
