import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useConfig } from '@/config/accessors/configValue';
import { applog } from '@/foundation/log/applog';
import type { PageBox } from '@/foundation/records/page';
import type { AppNavigation } from '@/navigation/routes';
import { onPageTap } from '@/platform/pageView';
import type { ZarnPDFEvent } from '@/platform/pageView/types';
import { useAppDispatch } from '@/store/hooks';
import { useNetInfo } from '@/ui/device/NetInfoProvider';
import type { ClickedElement } from '../boxes/clickedElement';
import { openClickedElement } from '../boxes/openClickedElement';
import { useReadingEdition } from '../readingEdition';

const log = applog.extend('PDFNativeView');

type Options = {
  /** All views hear all taps: only the one on show may answer. */
  isCurrent: boolean;
  previewMode: boolean;
  boxes: PageBox[];
  /** The page of a box, and where it begins among the boxes. */
  pageOf: (box: PageBox) => Pick<ClickedElement, 'page' | 'pageStart'>;
};

/** Follows taps on the areas of the pages on show. */
export function usePageTaps({ isCurrent, previewMode, boxes, pageOf }: Options): void {
  const readingEdition = useReadingEdition();
  const network = useNetInfo();
  const navigation = useNavigation<AppNavigation>();
  const dispatch = useAppDispatch();
  const mayOpen = useConfig('previewOptions.showArticle') === true || !previewMode;

  const open = useEffectEvent(({ box, openWebview }: ZarnPDFEvent) => {
    if (!mayOpen || !readingEdition) return;
    log.info(`open box with id: ${box.boxId}`);
    const element = { box, ...pageOf(box), boxes, openWebview: openWebview !== undefined, readingEdition, network };
    void dispatch(openClickedElement(element, navigation));
  });

  useEffect(() => (isCurrent ? onPageTap((event) => open(event)) : undefined), [isCurrent]);
}
