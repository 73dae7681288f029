/** The route of a tab, which is also the path of links to it. */
export const tabRouteName = ({ urlPath, name }: { urlPath?: string; name?: string }): string => urlPath || name || '';
