import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { documents } from '../documents';
import { pageLibrary } from '../pageDrawing/storedPages.web';
import { createPageSurface, type PageSurface } from './pageSurface.dom';
import { broadcastPageTap } from './pageTaps';
import type { PreparePages, ZarnPDFView } from './types';

export { onPageTap } from './pageTaps';

const fill = { position: 'relative', width: '100%', height: '100%', overflow: 'hidden', userSelect: 'none' } as const;

export const ZarnPDF: ZarnPDFView = (props) => {
  const frame = useRef<HTMLDivElement>(null);
  const surface = useRef<PageSurface>(undefined);
  const clickicon = props.clickicon && documents.toUrl(documents.root + props.clickicon.replace(/^\//, ''));
  const start = useEffectEvent((element: HTMLElement) =>
    createPageSurface(
      element,
      pageLibrary,
      { ...props, clickicon },
      {
        onReady: tellReady,
        onTap: (box, isMark) => broadcastPageTap(isMark ? { box, openWebview: true } : { box }),
        onZoom: () => undefined,
      },
    ),
  );
  const tellReady = useEffectEvent((event: Parameters<NonNullable<typeof props.onReady>>[0]) => props.onReady?.(event));
  useEffect(() => {
    if (!frame.current) return;
    const created = start(frame.current);
    surface.current = created;
    return () => created.destroy();
  }, []);
  useEffect(() => surface.current?.update({ ...props, clickicon }));
  return (
    <View style={[styles.view, props.style]}>
      <div ref={frame} style={fill} />
    </View>
  );
};

export const preparePages: PreparePages = async ({ source, style }, signal) => {
  const frame = { ...style, density: window.devicePixelRatio };
  const pictures = await pageLibrary.drawPages(source, frame, { urgency: 'ahead', signal });
  for (const picture of pictures) if (picture) pageLibrary.keep(picture);
};

const styles = StyleSheet.create({ view: { overflow: 'hidden' } });
