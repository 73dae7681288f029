/*
 * Joins React to a page surface that works on a DOM element directly. The component renders one
 * empty div, creates the surface in it after mounting, passes it the props after renders and
 * destroys it on unmounting.
 */
import { type CSSProperties, useEffect, useEffectEvent, useRef, useState } from 'react';
import { prepareToOpen } from '../pageDrawing/openPage.dom';
import type { PageLibrary } from '../pageDrawing/pageLibrary.dom';
import { loadPdfjs } from '../pageDrawing/pdfjs.dom';
import { createPageSurface, type PageSurface, type PageSurfaceEvents, type PageSurfaceProps } from './pageSurface.dom';

// Whoever loads this file is about to open pages.
loadPdfjs().catch(() => {});

type PagesProps = PageSurfaceProps & PageSurfaceEvents & { library: PageLibrary };

const fill: CSSProperties = { position: 'absolute', inset: 0, overflow: 'hidden', userSelect: 'none' };

/** Fills its parent with the pages. */
export function Pages(props: PagesProps) {
  const { library } = props;
  // Before anything is laid out and painted.
  useState(() => prepareToOpen(props.source));
  const frame = useRef<HTMLDivElement>(null);
  const surface = useRef<PageSurface>(undefined);
  // The surface gets these callbacks once, yet a call reaches the handler of the latest render.
  const onReady = useEffectEvent(props.onReady);
  const onTap = useEffectEvent(props.onTap);
  const onZoom = useEffectEvent(props.onZoom);
  const start = useEffectEvent((element: HTMLElement) =>
    createPageSurface(element, library, props, { onReady, onTap, onZoom }),
  );
  useEffect(() => {
    if (!frame.current) return;
    const created = start(frame.current);
    surface.current = created;
    return () => created.destroy();
  }, []);
  // Without a list this runs after every render. It must stay below the effect that creates the
  // surface, because effects run in order and the first update needs `surface.current`.
  useEffect(() => surface.current?.update(props));
  return <div ref={frame} style={fill} />;
}
