import type { OnboardingPage } from '@/config/formats/messages/onboarding';

const END = 999;

/** Place of the page that follows the one at `from`; nothing when the welcome is over. */
export function chooseNextPage(
  pages: readonly OnboardingPage[],
  from: number,
  jumpToIndex: number | undefined,
  isLoggedIn: boolean,
): number | undefined {
  if (jumpToIndex === END) return undefined;
  const target = jumpToIndex === undefined ? -1 : pages.findIndex(({ index }) => index === jumpToIndex);
  if (target >= 0) return target;
  const asksToLogIn = pages[from + 1]?.functionButton?.action === 'connectAsSubscriber';
  const next = from + (asksToLogIn && isLoggedIn ? 2 : 1);
  return next < pages.length ? next : undefined;
}
