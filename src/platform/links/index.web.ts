import { RELOADED } from '../reloadApp/reloaded';
import { isStartPage } from './isStartPage.web';
import type { Links } from './types';

type Message = { link: string; id: string } | { taken: string };

const PATIENCE = 1000;
const openChannel = () => new BroadcastChannel('tidegram-links');

export const links: Links = {
  async initial() {
    // Before the storage, which takes the browser a moment to open.
    if (isStartPage()) return null;
    // The app has left its own address here, which is no link to follow in the tab that it went to.
    const wasReloaded = sessionStorage.getItem(RELOADED) !== null;
    sessionStorage.removeItem(RELOADED);
    return wasReloaded ? null : window.location.href;
  },
  onLink(listener) {
    const channel = openChannel();
    channel.onmessage = ({ data }: MessageEvent<Message>) => {
      if (!('link' in data)) return;
      channel.postMessage({ taken: data.id } satisfies Message);
      listener(data.link);
    };
    return () => channel.close();
  },
  async handOver(link) {
    const channel = openChannel();
    const id = crypto.randomUUID();
    const isTaken = await new Promise<boolean>((resolve) => {
      setTimeout(resolve, PATIENCE, false);
      channel.onmessage = ({ data }: MessageEvent<Message>) => {
        if ('taken' in data && data.taken === id) resolve(true);
      };
      channel.postMessage({ link, id } satisfies Message);
    });
    channel.close();
    return isTaken;
  },
};
