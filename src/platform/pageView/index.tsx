/*
 * Shows the pages in a web view and connects it to the app. Props go down to `PageFrame`, and its
 * reports come back through async functions: readiness goes to `onReady`, taps are broadcast, and
 * zoom is kept as state that decides who gets the drags. The frame's key is `life`, so a new value
 * mounts a new frame.
 */
import { useState } from 'react';
import { type GestureResponderEvent, View } from 'react-native';
import { readFileVersion } from '../pageDrawing/readFileVersion';
import { useNewLife } from '../useNewLife';
import { markUrl } from './markUrl';
import PageFrame from './PageFrame.dom';
import { broadcastPageTap } from './pageTaps';
import type { KeptViews, PreparePages, ZarnPDFView } from './types';

export { onPageTap } from './pageTaps';

export const ZarnPDF: ZarnPDFView = (props) => {
  const { style, source, boxes, onReady } = props;
  const { life, end } = useNewLife();
  // The first greeting turns 0 into 1, and that render sends the current props to the frame.
  const [greetings, setGreetings] = useState(0);
  const [isZoomed, setIsZoomed] = useState(false);
  const [isPinched, setIsPinched] = useState(false);
  // `touches` lists the fingers still down, so one handler serves start, end and cancel: a second
  // finger gives true, lifting it gives false.
  const countFingers = ({ nativeEvent }: GestureResponderEvent) => setIsPinched(nativeEvent.touches.length > 1);
  return (
    <View style={style} onTouchStart={countFingers} onTouchEnd={countFingers} onTouchCancel={countFingers}>
      <PageFrame
        key={life}
        source={source}
        pagenr={props.pagenr}
        pdfwidth={props.pdfwidth}
        pdfheight={props.pdfheight}
        rightsize={props.rightsize}
        boxes={boxes}
        maximumscale={props.maximumscale}
        doubletapzoomscale={props.doubletapzoomscale}
        dpi={props.dpi}
        backgndColor={props.backgndColor}
        clickicon={markUrl(props.clickicon)}
        clickiconsize={props.clickiconsize}
        isfocused={props.isfocused}
        failuretext={props.failuretext}
        greetings={greetings}
        greet={async () => setGreetings((count) => count + 1)}
        readVersion={readFileVersion}
        tellReady={async (event, shown) => {
          // The report may arrive after `source` has changed. The frame holds a copy of the list,
          // so the contents are compared, not the arrays.
          if (shown.join() === source.join()) onReady?.(event);
        }}
        tellTap={async (index, isMark) => {
          // Looks up the app's own box by its place. An index without a box, such as -1, is
          // ignored.
          const box = boxes[index];
          if (box) broadcastPageTap(box, isMark);
        }}
        tellZoom={async (zoomed) => setIsZoomed(zoomed)}
        dom={{
          style,
          // Keeps the pager from taking the fingers that move or pinch the pages.
          nestedScrollEnabled: isZoomed || isPinched,
          onRenderProcessGone: end,
        }}
      />
    </View>
  );
};

// Another one would take 40 MB more. This allows for the page on show and its neighbours.
export const keptViews: KeptViews = 3;

/**
 * Nothing is drawn ahead here.
 */
export const preparePages: PreparePages = async () => undefined;
