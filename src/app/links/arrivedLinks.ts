import { nextTurn } from '@/foundation/nextTurn';
import { onAppLinkFollowed } from '@/navigation/followAppLink';
import { links } from '@/platform/links';

/** False keeps the link for later. */
type Open = (link: string) => boolean;

let waiting: string | undefined;
let openNow: Open | undefined;

function receive(link: string): void {
  waiting = openNow?.(link) ? undefined : link;
}

/** Takes links into the app from all sides. One that can't be opened yet waits; only the newest does. */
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
    if (waiting) receive(waiting);
  });
  return () => {
    openNow = undefined;
  };
}
