import { nextTurn } from '@/foundation/nextTurn';
import { onAppLinkFollowed } from '@/navigation/followAppLink';
import { links } from '@/platform/links';

type Open = (link: string) => void;

let waiting: string | undefined;
let openNow: Open | undefined;

function receive(link: string): void {
  if (openNow) openNow(link);
  else waiting = link;
}

/** Takes links into the app from all sides. One that comes before the tabs are there waits; only the newest does. */
export function receiveLinks(): () => void {
  links.initial().then(
    (link) => {
      if (link && !waiting) receive(link);
    },
    () => {},
  );
  const stops = [links.onLink(receive), onAppLinkFollowed(receive)];
  return () => {
    for (const stop of stops) stop();
  };
}

/** From now on links are opened at once, beginning with the one that waits. */
export function openLinks(open: Open): () => void {
  openNow = open;
  // The navigators take up their first state in this turn, which would undo what a link opens.
  void nextTurn().then(() => {
    if (waiting && openNow) openNow(waiting);
    waiting = undefined;
  });
  return () => {
    openNow = undefined;
  };
}
