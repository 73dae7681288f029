/*
 * Walks React's tree inside the page until a component holds a `navigation` prop that can
 * navigate, and calls it there. If the tree has none, or isn't there yet, the caller gets an
 * error.
 */
import type { Page } from 'playwright-core';

/** Opens a screen with parameters as the app itself does, for what no button of the sample newspaper leads to. */
export async function openScreen(page: Page, name: string, params: object): Promise<void> {
  const isOpen = await page.evaluate(
    ([screen, values]) => {
      type Fiber = {
        child?: Fiber;
        sibling?: Fiber;
        memoizedProps?: { navigation?: { navigate?: (name: string, params: object) => void } };
      };
      const root: object | null = document.getElementById('root');
      const key = Object.keys(root ?? {}).find((entry) => entry.startsWith('__reactContainer'));
      const waiting: (Fiber | undefined)[] = [root && key ? Reflect.get(root, key) : undefined];
      while (waiting.length > 0) {
        const fiber = waiting.pop();
        if (!fiber) continue;
        const { navigation } = fiber.memoizedProps ?? {};
        if (navigation?.navigate) {
          navigation.navigate(screen, values);
          return true;
        }
        // The child goes on last and comes off first, so the search goes down before it goes
        // sideways, without recursion along a chain of siblings.
        waiting.push(fiber.sibling, fiber.child);
      }
      return false;
    },
    [name, params] as const,
  );
  if (!isOpen) throw new Error('The app has no screens yet.');
}
