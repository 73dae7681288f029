import type { ClaimActiveTab } from './types';

const LOCK = 'tidegram-active-tab';
/** After a reload, the page before this one may need a moment to go. */
const PATIENCE = 500;

/** Answers whether this tab now has the lock. It keeps it until it closes or another one steals it. */
const request = (options: LockOptions, onLost: () => void) =>
  new Promise<boolean>((answer) => {
    let isMine = false;
    const hold = (lock: Lock | null) => {
      isMine = lock !== null;
      answer(isMine);
      return isMine ? new Promise<never>(() => {}) : undefined;
    };
    navigator.locks.request(LOCK, options, hold).catch(() => {
      if (isMine) onLost();
      else answer(false);
    });
  });

export const claimActiveTab: ClaimActiveTab = async ({ takeOver, onLost }) => {
  if (takeOver) return request({ steal: true }, onLost);
  if (await request({ ifAvailable: true }, onLost)) return true;
  await new Promise((resolve) => setTimeout(resolve, PATIENCE));
  return request({ ifAvailable: true }, onLost);
};
