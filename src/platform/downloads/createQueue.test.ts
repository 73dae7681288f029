import { createQueue } from './createQueue';

test('has another place for what may wait, which nobody else takes', async () => {
  const inTurn = createQueue(1, 1);
  const begun: string[] = [];
  const ends: (() => void)[] = [];
  const add = (name: string, mayWait: boolean) =>
    inTurn(() => new Promise<void>((resolve) => ends.push(resolve) && begun.push(name)), { mayWait });
  const all = [add('a', false), add('b', false), add('icon', true), add('icon 2', true)];
  const endFirst = async () => {
    ends.shift()?.();
    await new Promise((resolve) => setTimeout(resolve));
  };
  await new Promise((resolve) => setTimeout(resolve));
  expect(begun).toEqual(['a', 'icon']);
  ends.reverse();
  await endFirst();
  expect(begun).toEqual(['a', 'icon', 'icon 2']);
  for (const _ of all) await endFirst();
  expect(begun).toEqual(['a', 'icon', 'icon 2', 'b']);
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
  const c = add('c', { signal: controller.signal });
  const e = add('e', { mayWait: true });
  const d = add('d');
  await settle();
  expect(begun).toEqual(['a', 'b']);
  controller.abort();
  await expect(c).rejects.toThrow('aborted');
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
