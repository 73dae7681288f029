import type { Turn } from './drawingQueue';
import type { Size } from './geometry';

/** Reads stored pages. */
export type PageFiles = {
  /** Another text when the file was replaced. */
  version(address: string): Promise<string>;
  read(address: string): Promise<Uint8Array<ArrayBuffer>>;
};

/** Pixels a unit of the page, and the page's point that comes into the canvas's corner. */
export type DrawingPlace = { scale: number; x: number; y: number };

/** An opened page of a PDF file or a page image. */
export type DrawablePage = {
  /** In points of 1/72 inch, or in pixels for an image. */
  size: Size;
  /** Fills the canvas with the part of the page that lies at the place. */
  draw(canvas: HTMLCanvasElement, place: DrawingPlace, turn: Turn): Promise<void>;
  close(): void;
};
