import type { ClaimActiveTab } from './types';

const LOCK = 'tidegram-active-tab';
/** After a reload, the page before this one may need a moment to go. */
const PATIENCE = 500;

export const claimActiveTab: ClaimActiveTab = ({ takeOver, onLost }) =>
  new Promise((answer) => {
    const options = takeOver ? { steal: true } : { signal: AbortSignal.timeout(PATIENCE) };
    let isMine = false;
    const hold = () => {
      isMine = true;
      answer(true);
      return new Promise<never>(() => {});
    };
    navigator.locks.request(LOCK, options, hold).catch(() => {
      if (isMine) onLost();
      else answer(false);
    });
  });
