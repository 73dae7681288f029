'use dom';
import type { DOMProps } from 'expo/dom';
import { useEffect, useEffectEvent } from 'react';
import { createAppPages } from '../pageDrawing/appPages.dom';
import { drawPageImage } from '../pageDrawing/drawPageImage.dom';

type ImageFrameProps = {
  file: string;
  pageIndex: number;
  scale: number;
  /**
   * Handed on to `createAppPages` when the drawing starts.
   */
  readVersion(address: string): Promise<string>;
  /** `data` is the image as base64. */
  tellImage(data: string, width: number, height: number): Promise<void>;
  tellFailure(message: string): Promise<void>;
  dom?: DOMProps;
};

function toBase64(file: Blob): Promise<string> {
  return new Promise((resolve, reject) => {
    const reader = new FileReader();
    // A data URL such as `data:image/jpeg;base64,AAAA` is cut up to and including its first comma,
    // which leaves `AAAA`.
    reader.onload = () => resolve(String(reader.result).replace(/^[^,]*,/, ''));
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(file);
  });
}

/** Draws one page and shows nothing. */
export default function ImageFrame(props: ImageFrameProps) {
  const draw = useEffectEvent(async () => {
    try {
      const pages = createAppPages(props.readVersion);
      const { file, width, height } = await drawPageImage(pages, props.file, props.pageIndex, props.scale);
      await props.tellImage(await toBase64(file), width, height);
    } catch (error) {
      // Errors from drawing, from the conversion and from `tellImage` itself all end here, told as
      // text.
      await props.tellFailure(String(error));
    }
  });
  // The empty list draws once for each mount. New props alone start no second drawing, so another
  // page needs a frame with another key.
  useEffect(() => void draw(), []);
  return null;
}
