import { createRecent } from './recent';
import type { DrawablePage } from './types';

export type BorrowedPage = { page: Promise<DrawablePage>; release(): void };

type SharedPage = { page: Promise<DrawablePage>; users: number; hasFailed: boolean };

/** Opens each page once for all who draw it. A few stay open when nobody needs them, since readers turn back. */
export function createSharedPages(open: (key: string) => Promise<DrawablePage>, keepOpen: number) {
  const used = new Map<string, SharedPage>();
  const idle = createRecent<SharedPage>(keepOpen, ({ page }) => {
    page.then(
      (opened) => opened.close(),
      () => undefined,
    );
  });

  function start(key: string): SharedPage {
    const shared: SharedPage = { page: open(key), users: 0, hasFailed: false };
    shared.page.catch(() => {
      shared.hasFailed = true;
      if (used.get(key) !== shared) idle.take(key);
    });
    return shared;
  }

  return function borrow(key: string): BorrowedPage {
    const shared = used.get(key) ?? idle.take(key) ?? start(key);
    shared.users++;
    used.set(key, shared);
    let isReleased = false;
    return {
      page: shared.page,
      release() {
        if (isReleased) return;
        isReleased = true;
        shared.users--;
        if (shared.users > 0) return;
        used.delete(key);
        // A page that could not be opened is tried again next time.
        if (!shared.hasFailed) idle.put(key, shared);
      },
    };
  };
}
