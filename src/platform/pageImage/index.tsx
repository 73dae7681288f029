import { useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { documents } from '../documents';
import { createListeners } from '../listeners';
import ImageFrame from './ImageFrame.dom';
import { imageAddress } from './imageAddress';
import type { PageImage, RenderPageImage } from './types';

type Order = {
  number: number;
  file: string;
  pageIndex: number;
  scale: number;
  resolve(image: PageImage): void;
  reject(error: unknown): void;
};

const changes = createListeners<void>();
let orders: Order[] = [];
let count = 0;

function setOrders(next: Order[]) {
  orders = next;
  changes.tell();
}

export const renderPageImage: RenderPageImage = (file, pageIndex, scale) =>
  new Promise((resolve, reject) => {
    count++;
    setOrders([...orders, { number: count, file, pageIndex, scale, resolve, reject }]);
  });

async function save({ file, pageIndex }: Order, data: string, width: number, height: number): Promise<PageImage> {
  const address = imageAddress(file, pageIndex);
  await documents.write(
    address,
    Uint8Array.from(atob(data), (letter) => letter.charCodeAt(0)),
  );
  return { address, width, height };
}

/** The web view that draws, one page after the other. */
export function PageImageHost() {
  const [order] = useSyncExternalStore(changes.add, () => orders);
  if (!order) return null;
  const finish = () => setOrders(orders.filter((other) => other !== order));
  return (
    <View style={styles.host} pointerEvents="none">
      <ImageFrame
        key={order.number}
        file={order.file}
        pageIndex={order.pageIndex}
        scale={order.scale}
        readFile={documents.readBase64}
        tellImage={async (data, width, height) => {
          finish();
          await save(order, data, width, height).then(order.resolve, order.reject);
        }}
        tellFailure={async (message) => {
          finish();
          order.reject(new Error(message));
        }}
        dom={{ style: styles.frame }}
      />
    </View>
  );
}

// A web view without any size would not draw.
const styles = StyleSheet.create({
  host: { position: 'absolute', left: 0, top: 0, width: 1, height: 1 },
  frame: { width: 1, height: 1 },
});
