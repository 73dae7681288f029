/** What follows the last "/" of the embedded page's address; nothing when there is none. */
export function findVideoId(node: string): string | undefined {
  const [, address] = /src="([^"]*)"/.exec(node) ?? [];
  return (address?.includes('/') && address.slice(address.lastIndexOf('/') + 1)) || undefined;
}

/** The service's player, which begins again at the end. The id may bring parameters of its own along. */
export function getPlayerAddress(videoId: string): string {
  const [id = '', ...query] = videoId.replaceAll('&amp;', '&').split('?');
  const parameters = new URLSearchParams(query.join('?'));
  parameters.set('loop', '1');
  parameters.set('playlist', id);
  return `https://www.youtube.com/embed/${encodeURIComponent(id)}?${parameters}`;
}
