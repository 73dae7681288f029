'use dom';
import type { DOMProps } from 'expo/dom';
import { useState } from 'react';
import { createPageLibrary } from '../pageDrawing/pageLibrary.dom';
import { readBase64 } from '../pageDrawing/readBase64.dom';
import { Pages } from './Pages.dom';
import type { PageSurfaceProps } from './pageSurface.dom';
import type { ZarnPDFReady } from './types';

type PageFrameProps = PageSurfaceProps & {
  readFile(address: string): Promise<string>;
  tellReady(event: ZarnPDFReady): Promise<void>;
  /** The boxes are copies here, so the tapped one is told by its place in the list. */
  tellTap(box: number, isMark: boolean): Promise<void>;
  tellZoom(isZoomed: boolean): Promise<void>;
  dom?: DOMProps;
};

/** The pages in a web view of their own. */
export default function PageFrame({ readFile, tellReady, tellTap, tellZoom, dom, ...props }: PageFrameProps) {
  const [library] = useState(() =>
    createPageLibrary({
      // For another file the app makes a new view.
      version: async () => '',
      read: async (address) => readBase64(await readFile(address)),
    }),
  );
  return (
    <Pages
      {...props}
      library={library}
      onReady={(event) => void tellReady(event)}
      onTap={(box, isMark) => void tellTap(props.boxes.indexOf(box), isMark)}
      onZoom={(isZoomed) => void tellZoom(isZoomed)}
    />
  );
}
