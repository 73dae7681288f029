/*
 * Turns pages into image files by way of a small web view. `renderPageImage` waits for its turn,
 * puts an order into `current` and tells the listeners; `PageImageHost` then mounts a frame for
 * that order, and the frame's answer settles the order's promise. `current` holds a single order,
 * so orders must run one at a time. Without a mounted host nobody answers, and the order ends by
 * its timeout.
 */
import { writeAsStringAsync } from 'expo-file-system/legacy';
import { useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { replaceFile } from '../documents';
import { createQueue } from '../downloads/createQueue';
import { createListeners } from '../listeners';
import { readFileVersion } from '../pageDrawing/readFileVersion';
import ImageFrame from './ImageFrame.dom';
import { imageAddress } from './imageAddress';
import type { PageImage, RenderPageImage } from './types';

type Order = {
  /**
   * Used as the key of the frame, so two orders for the same page still get a new frame each.
   */
  number: number;
  file: string;
  pageIndex: number;
  scale: number;
  resolve(image: PageImage): void;
  reject(error: unknown): void;
};

/** Milliseconds for one picture; a page that can't be drawn must not keep the others waiting. */
const PATIENCE = 15_000;

const inTurn = createQueue(1);
const changes = createListeners<void>();
let current: Order | undefined;
let count = 0;

/**
 * Sets the order before telling, because the host reads `current` again when it is told.
 */
function setCurrent(order: Order | undefined) {
  current = order;
  changes.tell();
}

export const renderPageImage: RenderPageImage = (file, pageIndex, scale) =>
  inTurn(async () => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    try {
      return await new Promise<PageImage>((resolve, reject) => {
        // The clock starts when the order gets its turn, so time spent in the queue doesn't count.
        timer = setTimeout(() => reject(new Error(`No picture of ${file} in time`)), PATIENCE);
        count++;
        setCurrent({ number: count, file, pageIndex, scale, resolve, reject });
      });
    } finally {
      clearTimeout(timer);
      // Runs after success, failure and timeout alike, and takes the frame away. An answer that
      // comes later meets a settled promise and changes nothing.
      setCurrent(undefined);
    }
  });

/**
 * Returns the address only after `replaceFile` has finished, so an order isn't resolved before its
 * picture is written.
 */
async function save({ file, pageIndex }: Order, data: string, width: number, height: number): Promise<PageImage> {
  const address = imageAddress(file, pageIndex);
  await replaceFile(address, (uri) => writeAsStringAsync(uri, data, { encoding: 'base64' }));
  return { address, width, height };
}

/** The web view that draws, one page after the other. */
export function PageImageHost() {
  const order = useSyncExternalStore(changes.add, () => current);
  if (!order) return null;
  return (
    <View style={styles.host} pointerEvents="none">
      <ImageFrame
        key={order.number}
        file={order.file}
        pageIndex={order.pageIndex}
        scale={order.scale}
        readVersion={readFileVersion}
        tellImage={async (data, width, height) =>
          void save(order, data, width, height).then(order.resolve, order.reject)
        }
        tellFailure={async (message) => order.reject(new Error(message))}
        dom={{ style: styles.frame, onRenderProcessGone: () => order.reject(new Error('The web view was ended')) }}
      />
    </View>
  );
}

// A web view without any size would not draw.
const styles = StyleSheet.create({
  host: { position: 'absolute', left: 0, top: 0, width: 1, height: 1 },
  frame: { width: 1, height: 1 },
});
