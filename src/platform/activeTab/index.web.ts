import type { ClaimActiveTab } from './types';

const LOCK = 'tidegram-active-tab';
/** After a reload or when its tab is closed, a page keeps the lock until it has gone, but it answers no more. */
const LEAVING = 500;
/** Whoever has the lock and is silent for so long has hung. */
const SILENT = 5000;

type Message = 'who?' | 'me';

let isHeld = false;
/** Whether the app runs in this tab. */
export const holdsActiveTab = () => isHeld;

function openChannel(onMessage: (message: Message) => void): BroadcastChannel {
  const channel = new BroadcastChannel(LOCK);
  channel.onmessage = ({ data }: MessageEvent<Message>) => onMessage(data);
  return channel;
}

/** Answers whether this tab now has the lock. It keeps it until it closes or another one steals it. */
const request = (options: LockOptions, onLost: () => void) =>
  new Promise<boolean>((answer) => {
    let channel: BroadcastChannel | undefined;
    const hold = () => {
      channel = openChannel((message) => {
        if (message === 'who?') channel?.postMessage('me' satisfies Message);
      });
      isHeld = true;
      answer(true);
      return new Promise<never>(() => {});
    };
    navigator.locks.request(LOCK, options, hold).catch(() => {
      if (!channel) return answer(false);
      channel.close();
      isHeld = false;
      onLost();
    });
  });

export const claimActiveTab: ClaimActiveTab = async ({ takeOver, onLost }) => {
  if (takeOver) return request({ steal: true }, onLost);
  const waiting = new AbortController();
  const giveUp = () => waiting.abort();
  const timers = [setTimeout(giveUp, SILENT)];
  const channel = openChannel((message) => {
    if (message === 'me') timers.push(setTimeout(giveUp, LEAVING));
  });
  channel.postMessage('who?' satisfies Message);
  const isMine = await request({ signal: waiting.signal }, onLost);
  channel.close();
  for (const timer of timers) clearTimeout(timer);
  return isMine;
};
