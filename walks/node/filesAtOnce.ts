import * as fs from 'node:fs';
import type { Clock } from './clock';
import type { World } from './line';

type Work = (...values: unknown[]) => unknown;

/** Node's own functions that don't wait, by the names of those that do: "stat" is `statSync`. */
const atOnce = Object.fromEntries(
  Object.entries(fs).flatMap(([name, work]): [string, Work][] =>
    name.endsWith('Sync') && typeof work === 'function'
      ? [[name.slice(0, -'Sync'.length), (...values) => Reflect.apply(work, fs, values)]]
      : [],
  ),
);

const promising = (tool: Record<string, Work>) =>
  Object.fromEntries(
    Object.entries(tool).map(([name, work]) => [name, async (...values: unknown[]) => work(...values)]),
  );

/**
 * In place of `node:fs/promises`. Nothing waits for the disk, so that a walk is quick and takes the same course each time.
 */
export function createFiles(world: World, clock: Clock) {
  /** The app removes what is old, by the time of the walk. */
  const write = (path: unknown, work: () => unknown) => {
    if (world.isFull) throw new Error('ENOSPC: no space left on device, write');
    work();
    fs.utimesSync(String(path), clock.now() / 1000, clock.now() / 1000);
  };

  /** With what the stand-ins of the device ask of an opened file. */
  const open = (path: unknown, flags: unknown = 'r') => {
    const file = fs.openSync(String(path), String(flags));
    return promising({
      write: (piece) => write(path, () => fs.writeSync(file, piece as Uint8Array)),
      read(place) {
        const { buffer, position } = place as { buffer: Uint8Array; position: number };
        return { buffer, bytesRead: fs.readSync(file, buffer, 0, buffer.length, position) };
      },
      stat: () => fs.fstatSync(file),
      close: () => fs.closeSync(file),
    });
  };

  return promising({
    ...atOnce,
    open,
    writeFile: (path, content) => write(path, () => atOnce.writeFile?.(path, content)),
    copyFile: (from, to) => write(to, () => atOnce.copyFile?.(from, to)),
    statfs: () => ({ bsize: 1_000_000, bavail: world.isFull ? 0 : 20_000 }),
  });
}
