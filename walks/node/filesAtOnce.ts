import * as fs from 'node:fs';

type Work = (...values: unknown[]) => unknown;

/** Node's own functions that don't wait, by the names of those that do: "stat" is `statSync`. */
const atOnce = Object.entries(fs).flatMap(([name, work]): [string, Work][] =>
  name.endsWith('Sync')
    ? [[name.slice(0, -'Sync'.length), (...values) => Reflect.apply(work as Work, fs, values)]]
    : [],
);

const promising = (tool: Record<string, Work>) =>
  Object.fromEntries(
    Object.entries(tool).map(([name, work]) => [name, async (...values: unknown[]) => work(...values)]),
  );

/** With what the stand-ins of the device ask of an opened file. */
const open = (path: string, flags: string) => {
  const file = fs.openSync(path, flags);
  return promising({
    write: (piece) => fs.writeSync(file, piece as Uint8Array),
    read(place) {
      const { buffer, position } = place as { buffer: Uint8Array; position: number };
      return { buffer, bytesRead: fs.readSync(file, buffer, 0, buffer.length, position) };
    },
    stat: () => fs.fstatSync(file),
    close: () => fs.closeSync(file),
  });
};

/** In place of `node:fs/promises`. Nothing waits for the disk, so that a walk is quick and takes the same course each time. */
export const filesAtOnce = promising({ ...Object.fromEntries(atOnce), open: open as Work });
