import { type ComponentType, createContext, type ReactNode } from 'react';
import type { GridCellConfig } from '@/config/formats/cells/cell';
import type { CellContentType, StateIcon } from '@/config/formats/shared';
import type { WeatherTabConfig } from '@/config/formats/weatherTab';
import type { GridTemplate } from '@/config/templates';
import type { GotoRoute } from '@/foundation/records/account';
import type { IssuedEdition } from '@/foundation/records/edition';
import type { JumpTarget, ReadingParams, TabParams } from '@/navigation/routes';
import type { RootState } from '@/store/types';

/** What a grid screen was opened with, which it hands on to its cells. */
export type GridParams = Partial<Omit<TabParams, 'openedViaTabNav'>> &
  ReadingParams & { goto?: GotoRoute; screen?: string; data?: unknown; close?: boolean; [name: string]: unknown };

/** What every cell receives. */
export type GridCellProps = {
  /** The whole cell with its templates merged in; each kind reads its own block from it. */
  config: GridCellConfig;
  /** Route of the grid screen. */
  gridname: string;
  pagename: string;
  params: GridParams;
  /** Place of the cell's page among the pages to swipe through, and the one on show. Unset when there is one page. */
  pageIndex?: number;
  curIndex?: number;
  onJump?: (index: number) => void;
};

export type CellTypes = Partial<Record<CellContentType, ComponentType<GridCellProps>>>;

export type PageQuery = { field: string; regex: string };

/** What features add to grid screens. The app gives all of it; without the app, as in tests, its places stay empty. */
export type GridParts = {
  cellTypes: CellTypes;
  /** The drawer over a screen. */
  WeatherView?: ComponentType<{ config: WeatherTabConfig }>;
  /** Shows its prompt in place of the children while it is ready and the store has a newer version of the app. */
  VersionPrompt?: ComponentType<{ isFirstTab: boolean; isReady: boolean; children: ReactNode }>;
  PublicationStateIcon?: ComponentType<{ config: StateIcon; editionInfo: IssuedEdition | undefined }>;
  /** Where in the current edition a link with a query leads to. */
  findPage?: (state: RootState, query: PageQuery) => JumpTarget | undefined;
};

export const GridPartsContext = createContext<GridParts>({ cellTypes: {} });

/** The value sets for the cells of a page, and the variants of them that the page switches on. */
export const TemplatesContext = createContext<{ templates?: GridTemplate[]; aspects: string[] }>({ aspects: [] });
