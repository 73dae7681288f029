/*
 * Gives list screens their colours as hooks, each tied to one block of `listingUI` and one key of
 * the palette. They all go through `useListingColor`, which reads the configuration, the custom
 * colours and the current scheme and hands them to a resolver. Text, icon and border hooks use the
 * resolver for foreground colours, the `Bgnd` hooks the one for backgrounds. Being hooks, they
 * must be called unconditionally while a component renders.
 */
import { useConfig } from '@/config/accessors/configValue';
import { getConfigBackgroundColor, getConfigColor } from '@/config/look/colors';
import { member } from '@/config/look/element';
import { type DefaultColors, getDefaultColors } from '@/config/look/palette';
import { useAppColorScheme } from './useAppColorScheme';
import { useCustomColors } from './useCustomColors';

// The colours of list screens: `listingUI` of the configuration, else the built-in palette.

type ListingBlock = 'main' | 'area' | 'item' | 'label' | 'navigationLabel' | 'lightLabel' | 'icon' | 'border';

/**
 * `resolve` picks the kind of colour to look up, `block` the part of the configuration, and
 * `paletteKey` the default for the current scheme.
 */
function useListingColor(
  resolve: typeof getConfigColor,
  block: ListingBlock,
  paletteKey: keyof DefaultColors,
  fallback?: string,
): string {
  const listingUI = useConfig('listingUI');
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  // An empty `fallback` counts as not given, so the palette's colour is passed instead.
  return resolve(customColors, member(listingUI, block), scheme, fallback || getDefaultColors(scheme)[paletteKey]);
}

/**
 * Shares the `label` block with the label colour, but has its own palette default.
 */
export const useActivityColor = () => useListingColor(getConfigColor, 'label', 'activityGrayColor');
export const useListingLabelColor = (fallback?: string) =>
  useListingColor(getConfigColor, 'label', 'textColor', fallback);
export const useListingNavigationLabelColor = (fallback?: string) =>
  useListingColor(getConfigColor, 'navigationLabel', 'textColor', fallback);
export const useListingLightLabelColor = (fallback?: string) =>
  useListingColor(getConfigColor, 'lightLabel', 'lightTextColor', fallback);
export const useListingIconColor = (fallback?: string) =>
  useListingColor(getConfigColor, 'icon', 'iconColor', fallback);
export const useListingBorderColor = (fallback?: string) =>
  useListingColor(getConfigColor, 'border', 'mainBorderColor', fallback);
export const useListingMainBgndColor = () => useListingColor(getConfigBackgroundColor, 'main', 'bgndMainColor');
export const useListingItemBgndColor = (fallback?: string) =>
  useListingColor(getConfigBackgroundColor, 'item', 'bgndItemColor', fallback);
export const useListingAreaBgndColor = (fallback?: string) =>
  useListingColor(getConfigBackgroundColor, 'area', 'bgndAreaColor', fallback);

/**
 * A configured 0 also becomes 17.
 */
export const useListingNavigationLabelFontsize = () =>
  useConfig<number | undefined>('listingUI.navigationLabel.fontSize') || 17;
