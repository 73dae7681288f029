/*
 * Puts a packed PageFrame into a browser for tests. Pages of the sample newspaper are first
 * written to a temporary folder, and their paths can then go in as the `source` prop. The
 * component's callbacks feed signals, so a test waits for a report of readiness or a tap instead
 * of polling. Whoever stores pages also has to call `remove`, which deletes the whole folder.
 */
import { mkdtemp, rm, stat, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { Browser } from 'playwright-core';
import type { ComponentProps } from 'react';
import type PageFrame from '@/platform/pageView/PageFrame.dom';
import { createPaper } from '../../publisher/paper/paper';
import { createSignal, openPackedFrame, phone } from './packedFrame';

export type PageFrameProps = ComponentProps<typeof PageFrame>;

/** Stores pages as a download does, under names that need care in an address. */
export async function storePages(count: number) {
  // Pasted unescaped into an address, the # would start a fragment and the literal %20 would turn
  // into a space, so the file wouldn't be found.
  const folder = await mkdtemp(join(tmpdir(), 'tidegram pages #1 ü%20'));
  const paper = createPaper();
  const issue = paper.issue('birkenfurt', '2027-01-15');
  if (!issue) throw new Error('The sample newspaper has no issue of that day');
  const files = Array.from({ length: count }, (_, index) => join(folder, `${index + 1}.pdf`));
  for (const [index, file] of files.entries()) await writeFile(file, await paper.pagePdf(issue, index + 1));
  return { files, remove: () => rm(folder, { recursive: true }) };
}

/**
 * Writing a file again changes its modification time, and with it the version.
 */
export const readVersion = async (address: string) => String((await stat(address)).mtimeMs);

/** The page view of the Android app with a stored page. */
export async function openPageFrame(browser: Browser, props: Partial<PageFrameProps>, setUp?: string) {
  const ready = createSignal<{ onReady: boolean; pageNr: number; source: string[] }>();
  const taps = createSignal<number>();
  let greetings = 0;
  const all: PageFrameProps = {
    source: [],
    pagenr: 1,
    pdfwidth: 720,
    pdfheight: 1020,
    boxes: [],
    maximumscale: 4,
    doubletapzoomscale: 2,
    clickiconsize: 0,
    isfocused: true,
    failuretext: "Can't be shown",
    greetings,
    // Sends the raised count back as a prop, which shows that calls and updates pass in both
    // directions. `frame` is assigned further down, so this works only once the frame has opened.
    greet: async () => void frame.update({ greetings: ++greetings }),
    readVersion,
    tellReady: async (event, source) => ready.tell({ ...event, source }),
    tellTap: async (box) => taps.tell(box),
    tellZoom: async () => undefined,
    ...props,
  };
  const frame = await openPackedFrame(browser, 'src/platform/pageView/PageFrame.dom.tsx', all, setUp);
  return { ...frame, ready, taps, size: phone.viewport };
}
