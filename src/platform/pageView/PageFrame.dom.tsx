'use dom';
import type { DOMProps } from 'expo/dom';
import { useEffect, useEffectEvent, useState } from 'react';
import { createAppPages } from '../pageDrawing/appPages.dom';
import { keepFramesComing } from '../pageDrawing/steadyFrames.dom';
import { Pages } from './Pages.dom';
import type { PageSurfaceProps } from './pageSurface.dom';
import type { ZarnPDFReady } from './types';

type PageFrameProps = PageSurfaceProps & {
  /** What changes before the frame listens doesn't reach it. A change of this number sends all values again. */
  greetings: number;
  /** The frame listens from now on. */
  greet(): Promise<void>;
  readVersion(address: string): Promise<string>;
  /** The frame may have got other pages meanwhile, so it says which these are. */
  tellReady(event: ZarnPDFReady, source: string[]): Promise<void>;
  /** The boxes are copies here, so the tapped one is told by its place in the list. */
  tellTap(box: number, isMark: boolean): Promise<void>;
  tellZoom(isZoomed: boolean): Promise<void>;
  dom?: DOMProps;
};

keepFramesComing();

/** The pages in a web view of their own. */
export default function PageFrame(props: PageFrameProps) {
  const { greet, readVersion, tellReady, tellTap, tellZoom, greetings, dom, ...pages } = props;
  const [library] = useState(() => createAppPages(readVersion));
  const onStart = useEffectEvent(() => void greet());
  useEffect(() => onStart(), []);
  return (
    <Pages
      {...pages}
      library={library}
      onReady={(event, source) => void tellReady(event, source)}
      onTap={(box, isMark) => void tellTap(pages.boxes.indexOf(box), isMark)}
      onZoom={(isZoomed) => void tellZoom(isZoomed)}
    />
  );
}
