type Close = () => void;

/** The dialogs on show, the topmost last. */
const dialogs: Close[] = [];

/** Not every browser asks, and none asks twice without a touch in between: nobody is to be held in a page. */
function takeBack(event: NavigateEvent): void {
  if (event.navigationType !== 'traverse' || !event.userInitiated || !event.cancelable) return;
  event.preventDefault();
  dialogs.at(-1)?.();
}

/**
 * Has the browser's back close a dialog, as it does on Android, and leave the screen below as it is. Returns what ends
 * that: call it when the dialog has gone.
 */
export function closeWithBack(close: Close): () => void {
  if (dialogs.length === 0) window.navigation?.addEventListener('navigate', takeBack);
  dialogs.push(close);
  return () => {
    dialogs.splice(dialogs.indexOf(close), 1);
    if (dialogs.length === 0) window.navigation?.removeEventListener('navigate', takeBack);
  };
}
