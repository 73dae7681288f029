/*
 * Checks in which order the queue lets drawings go on, and when shared pages are opened and
 * closed. The tests write down events as they happen and compare the list, or positions in it,
 * with the expected order.
 */
import { createDrawingQueue, type DrawingOrder, nextToDraw, type Urgency } from './drawingQueue';
import { createSharedPages } from './sharedPages';
import type { DrawablePage } from './types';

const order = (urgency: Urgency, signal = new AbortController().signal): DrawingOrder => ({ urgency, signal });

it('draws first what the reader misses most', () => {
  // The two equal orders at 3 and 4 show that the earlier one wins a tie.
  const orders = (['ahead', 'neighbour', 'detail', 'page', 'page'] as const).map((urgency, index) => ({
    urgency,
    index,
  }));
  expect(nextToDraw(orders)?.index).toBe(3);
  expect(nextToDraw(orders.slice(0, 3))?.index).toBe(2);
  expect(nextToDraw([])).toBeUndefined();
});

describe('the drawing queue', () => {
  const steps: string[] = [];
  /** A drawing of three steps. */
  const draw = (queue: ReturnType<typeof createDrawingQueue>, name: string, wanted: DrawingOrder) =>
    queue.run(wanted, async (turn) => {
      for (const step of [1, 2, 3]) {
        await turn();
        steps.push(`${name}${step}`);
      }
    });
  // Empties the array in place, since draw keeps writing to this same one.
  beforeEach(() => steps.splice(0));

  it('lets a more urgent drawing overtake one that has begun', async () => {
    const queue = createDrawingQueue();
    let shown: Promise<void> | undefined;
    const neighbour = queue.run(order('neighbour'), async (turn) => {
      steps.push('neighbour1');
      // The page's order joins the queue during this call, so the neighbour's next turn has to
      // wait until all three steps of the page are done.
      shown = draw(queue, 'page', order('page'));
      await turn();
      steps.push('neighbour2');
    });
    await neighbour;
    await shown;
    expect(steps).toEqual(['neighbour1', 'page1', 'page2', 'page3', 'neighbour2']);
  });

  it('follows the reader who turns to another page', async () => {
    const queue = createDrawingQueue();
    const left = order('page');
    const right = order('neighbour');
    const drawings = [draw(queue, 'left', left), draw(queue, 'right', right)];
    left.urgency = 'neighbour';
    right.urgency = 'page';
    // The left drawing has been granted only its first turn. The queue compares the changed
    // urgencies, wakes the right one and holds the left one at its next turn.
    queue.reorder();
    await Promise.all(drawings);
    expect(steps.indexOf('right3')).toBeLessThan(steps.indexOf('left3'));
  });

  it('goes on with the others when nobody waits for a drawing any more, or when it fails', async () => {
    const queue = createDrawingQueue();
    const leaving = new AbortController();
    const left = queue.run(order('page', leaving.signal), async (turn) => {
      // The first turn is already granted, so it is the next one that rejects, before the step is
      // written down.
      leaving.abort();
      await turn();
      steps.push('never');
    });
    const damaged = queue.run(order('page'), () => Promise.reject(new Error('damaged')));
    const other = draw(queue, 'other', order('ahead'));
    await expect(left).rejects.toMatchObject({ name: 'AbortError' });
    await expect(damaged).rejects.toThrow('damaged');
    // This finishes only if both failed orders have left the queue: they are more urgent and would
    // otherwise be chosen ahead of it for good.
    await other;
    expect(steps).toEqual(['other1', 'other2', 'other3']);
  });
});

describe('shared pages', () => {
  function setUp() {
    const events: string[] = [];
    // The limit of 1 lets a single unused page stay open.
    const borrow = createSharedPages(async (key): Promise<DrawablePage> => {
      events.push(`open ${key}`);
      if (key === 'damaged') throw new Error(key);
      return { size: { width: 1, height: 1 }, draw: async () => undefined, close: () => events.push(`close ${key}`) };
    }, 1);
    return { events, borrow };
  }

  it('opens a page once for all and closes it only after the last has left and others came', async () => {
    const { events, borrow } = setUp();
    const [first, second] = [borrow('a'), borrow('a')];
    expect(await first.page).toBe(await second.page);
    first.release();
    // A second release by the same borrower must not count, or the page would become idle while
    // the other still holds it.
    first.release();
    borrow('b').release();
    borrow('c').release();
    await borrow('a').page;
    // Unused, b stays open until c takes its place; a is still held by the second borrower and
    // isn't opened again.
    expect(events).toEqual(['open a', 'open b', 'open c', 'close b']);
    second.release();
  });

  it('tries a page again that could not be opened', async () => {
    const { events, borrow } = setUp();
    // Both borrow before either releases, so they share one failed opening. The third comes after
    // both have left and causes the second.
    for (const borrowed of [borrow('damaged'), borrow('damaged')]) {
      await expect(borrowed.page).rejects.toThrow('damaged');
      borrowed.release();
    }
    await expect(borrow('damaged').page).rejects.toThrow('damaged');
    expect(events).toEqual(['open damaged', 'open damaged']);
  });
});
