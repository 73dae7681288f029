/** Names the field of the article data that fills a display element, or several, tried in order. */
export type ElementSetting = { name?: string; map?: string | string[] };

export function elementDataByName(
  data: Record<string, unknown>,
  elementSettings: ElementSetting[] | undefined,
  name: string,
): unknown {
  const map = elementSettings?.find((setting) => setting.name === name)?.map;
  if (map === undefined) return undefined;
  return [map]
    .flat()
    .map((field) => data[field])
    .find((value) => value !== undefined && value !== null);
}
