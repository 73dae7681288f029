'use dom';
import type { DOMProps } from 'expo/dom';
import { useState } from 'react';
import { createAppPages } from '../pageDrawing/appPages.dom';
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
  const [library] = useState(() => createAppPages(readFile));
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
