/*
 * Checks in which order queued work begins. Each piece of work notes its name when it begins and
 * stays unfinished until the test calls its stored resolver, so the test decides when a place
 * becomes free. After each change a timer lets waiting promise callbacks run before the order is
 * compared.
 */
import { createQueue } from './createQueue';

test('has another place for what may wait, which holds up nobody in a hurry', async () => {
  const inTurn = createQueue(1, 1);
  const begun: string[] = [];
  const ends: Record<string, () => void> = {};
  const add = (name: string, mayWait: boolean) => {
    const work = () =>
      new Promise<void>((resolve) => {
        begun.push(name);
        ends[name] = resolve;
      });
    return inTurn(work, { mayWait });
  };
  const icons = ['icon 1', 'icon 2', 'icon 3', 'icon 4'];
  const all = [...icons.map((name) => add(name, true)), add('page 1', false), add('page 2', false)];
  // Each row names the work that ends, then what has to begin because of it. At first icon 1 and
  // icon 2 fill both places. When icon 1 ends, page 1 passes icons 3 and 4, which were added
  // earlier; icon 4 begins only after both pages are done.
  const steps = [
    [undefined, 'icon 1', 'icon 2'],
    ['icon 1', 'page 1'],
    ['icon 2', 'icon 3'],
    ['page 1', 'page 2'],
    ['page 2', 'icon 4'],
    ['icon 3'],
    ['icon 4'],
  ];
  for (const [ended, ...next] of steps) {
    // Emptied for each row, so that only newly begun work is compared.
    begun.length = 0;
    if (ended) ends[ended]?.();
    await new Promise((resolve) => setTimeout(resolve));
    expect(begun).toEqual(next);
  }
  await Promise.all(all);
});

test('lets two work at once, the next when one leaves, and nobody who was aborted', async () => {
  const inTurn = createQueue(2);
  const begun: string[] = [];
  const ends: Record<string, () => void> = {};
  const leaves: Record<string, () => void> = {};
  const add = (name: string, turn?: { signal?: AbortSignal; mayWait?: boolean }) =>
    inTurn((leave) => {
      begun.push(name);
      leaves[name] = leave;
      return new Promise<string>((resolve) => {
        ends[name] = () => resolve(name);
      });
    }, turn);
  const settle = () => new Promise((resolve) => setTimeout(resolve));

  const controller = new AbortController();
  const a = add('a');
  const b = add('b');
  // Both places are taken, so this one is still waiting when it is aborted and must never begin.
  const c = add('c', { signal: controller.signal });
  const e = add('e', { mayWait: true });
  const d = add('d');
  await settle();
  expect(begun).toEqual(['a', 'b']);
  controller.abort();
  await expect(c).rejects.toThrow('aborted');
  // Gives up its place while its promise is still open. The place goes to d, although e was added
  // before it, because e may wait.
  leaves.a?.();
  await settle();
  expect(begun).toEqual(['a', 'b', 'd']);
  // It has left already: its end frees no second place.
  ends.a?.();
  await expect(a).resolves.toBe('a');
  await settle();
  expect(begun).toEqual(['a', 'b', 'd']);
  ends.b?.();
  await settle();
  expect(begun).toEqual(['a', 'b', 'd', 'e']);
  ends.d?.();
  ends.e?.();
  expect(await Promise.all([b, d, e])).toEqual(['b', 'd', 'e']);
});
