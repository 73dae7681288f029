import { abortError } from '../abort';

/** Who waits for a drawing, the most urgent first. */
export const urgencies = ['page', 'detail', 'neighbour', 'ahead'] as const;
export type Urgency = (typeof urgencies)[number];

export type DrawingOrder = { urgency: Urgency; signal: AbortSignal };

/** What to draw next: what the reader misses most; among equals what was asked for first. */
export function nextToDraw<Order extends { urgency: Urgency }>(orders: Iterable<Order>): Order | undefined {
  let next: Order | undefined;
  for (const order of orders) {
    if (!next || urgencies.indexOf(order.urgency) < urgencies.indexOf(next.urgency)) next = order;
  }
  return next;
}

/** Resolves when it is this drawing's turn to go on, and rejects when nobody waits for it any more. */
export type Turn = () => Promise<void>;

export type DrawingQueue = {
  /** `work` asks for its turn before each step, so that a more urgent drawing can overtake it. */
  run<Result>(order: DrawingOrder, work: (turn: Turn) => Promise<Result>): Promise<Result>;
  /** To be called when the urgency of an order has changed. */
  reorder(): void;
};

export function createDrawingQueue(): DrawingQueue {
  const orders = new Set<DrawingOrder>();
  const waiting = new Map<DrawingOrder, () => void>();

  function reorder() {
    const next = nextToDraw(orders);
    const goOn = next && waiting.get(next);
    if (!goOn) return;
    waiting.delete(next);
    goOn();
  }

  return {
    reorder,
    async run(order, work) {
      const { signal } = order;
      const turn = () =>
        new Promise<void>((resolve, reject) => {
          if (signal.aborted) return reject(abortError());
          const stop = () => {
            waiting.delete(order);
            reject(abortError());
          };
          signal.addEventListener('abort', stop, { once: true });
          waiting.set(order, () => {
            signal.removeEventListener('abort', stop);
            resolve();
          });
          reorder();
        });
      orders.add(order);
      try {
        await turn();
        return await work(turn);
      } finally {
        orders.delete(order);
        reorder();
      }
    },
  };
}
