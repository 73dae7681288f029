import { useState } from 'react';
import { type GestureResponderEvent, View } from 'react-native';
import { documents } from '../documents';
import { markUrl } from './markUrl';
import PageFrame from './PageFrame.dom';
import { broadcastPageTap } from './pageTaps';
import type { PreparePages, ZarnPDFView } from './types';

export { onPageTap } from './pageTaps';

export const ZarnPDF: ZarnPDFView = (props) => {
  const { style, boxes, onReady } = props;
  const [isZoomed, setIsZoomed] = useState(false);
  const [isPinched, setIsPinched] = useState(false);
  const countFingers = ({ nativeEvent }: GestureResponderEvent) => setIsPinched(nativeEvent.touches.length > 1);
  return (
    <View style={style} onTouchStart={countFingers} onTouchEnd={countFingers} onTouchCancel={countFingers}>
      <PageFrame
        source={props.source}
        pagenr={props.pagenr}
        pdfwidth={props.pdfwidth}
        pdfheight={props.pdfheight}
        boxes={boxes}
        maximumscale={props.maximumscale}
        doubletapzoomscale={props.doubletapzoomscale}
        dpi={props.dpi}
        backgndColor={props.backgndColor}
        clickicon={markUrl(props.clickicon)}
        clickiconsize={props.clickiconsize}
        isfocused={props.isfocused}
        failuretext={props.failuretext}
        readFile={documents.readBase64}
        tellReady={async (event) => onReady?.(event)}
        tellTap={async (index, isMark) => {
          const box = boxes[index];
          if (box) broadcastPageTap(box, isMark);
        }}
        tellZoom={async (zoomed) => setIsZoomed(zoomed)}
        dom={{
          style,
          // Keeps the pager from taking the fingers that move or pinch the pages.
          nestedScrollEnabled: isZoomed || isPinched,
          overScrollMode: 'never',
          setBuiltInZoomControls: false,
          textZoom: 100,
        }}
      />
    </View>
  );
};

export const preparePages: PreparePages = async () => undefined;
