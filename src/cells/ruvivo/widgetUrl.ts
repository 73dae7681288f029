import type { RuvivoCellConfig, RuvivoRegion } from '@/config/formats/cells/ruvivoCell';
import { member } from '@/config/look/element';
import type { EditionDefinition } from '@/foundation/records/edition';

type Size = { width: number; height: number };

/** What the widget needs to know of a publisher, in the words that publishers know. */
export function findRuvivoFault(config: RuvivoCellConfig | undefined): string | undefined {
  const { android } = config ?? {};
  if (!android) return "Missing platform settings 'android' for Ruvivo.";
  const missing = (['host', 'key', 'slot', 'config'] as const).find((key) => !android[key]);
  return missing && `GridWeelki: missing config.android.${missing}`;
}

/** The region of the edition's readers; undefined when the publisher has no brochures for them. */
export function findRegion(
  { regioMapping }: RuvivoCellConfig,
  edition: EditionDefinition | undefined,
): RuvivoRegion | undefined {
  const name = edition?.shortname || String(member(edition, 'id') ?? '') || edition?.name;
  if (regioMapping) return regioMapping.find((region) => region.name === name);
  const own = member(member(edition, 'properties'), 'ruvivoRegion');
  return (own as RuvivoRegion | undefined) ?? { name, region: name };
}

/** Brochures side by side decide from which width on the widget shows more of them. */
function getBreakpoint({ width, height }: Size, elementCount = 1): number {
  const side = Math.min(width, height);
  return elementCount > 1 ? Math.ceil(side / elementCount + 1) : side + 1;
}

function showsTitle({ width, height }: Size, title: RuvivoCellConfig['title']): boolean {
  if (title?.enabled !== undefined) return title.enabled;
  return Math.min(width, height) > 80;
}

/** The address of the widget for a cell of that size. The service reads its values in this order, and as they stand. */
export function buildWidgetUrl(config: RuvivoCellConfig, region: RuvivoRegion, size: Size, titleColor: string): string {
  const { title, space, lang, ratio, elementCount } = config;
  const service = { ...config.android, ...dropEmpty(region.android) };
  const values = {
    key: service.key,
    slot: service.slot,
    config: service.config,
    lang: lang || 'de',
    region: region.region || 'unknown',
    scrollDirection: size.width > size.height ? 'h' : 'v',
    showControls: true,
    showScrollbar: false,
    showTitle: showsTitle(size, title),
    titleTextAlign: title?.textAlign || 'center',
    titlePaddingTop: title?.padding?.top || 5,
    titleFontColor: titleColor.replaceAll('#', '%23'),
    titleFontSize: title?.fontSize || 12,
    titleFontWeight: title?.fontWeight || 'normal',
    fontFamily: title?.android?.font || title?.font,
    breakpoint: getBreakpoint(size, elementCount),
    hSpace: space || 20,
    vSpace: space || 20,
    coverRatio: ratio || 1,
    backgroundColor: 'transparent',
    width: 'auto',
    height: 'auto',
    targetBlank: service.targetBlank,
  };
  const query = Object.entries(values).map(([name, value]) => `${name}=${value}`);
  return `${service.host}widget-loader?${query.join('&')}`;
}

const dropEmpty = (values: object = {}) =>
  Object.fromEntries(Object.entries(values).filter(([, value]) => value !== undefined && value !== ''));

/** The widget stays in its cell: brochures open on a screen of their own, and nothing else opens at all. */
export function decideRequest(address: string, widgetUrl: string): 'load' | 'brochure' | 'refuse' {
  if (address.includes('/prospekt/')) return 'brochure';
  return address === widgetUrl || address === widgetUrl.replaceAll(' ', '%20') ? 'load' : 'refuse';
}
