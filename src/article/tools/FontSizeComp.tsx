/*
 * Opens the text size controls in one of two forms: a dialog with `FontSize`, or, when a bar is
 * configured, a modal with `FontSizeOverlay`. Both close through the same function, which hides
 * the controls and then stores the size on trial. The controls write that size to the store
 * themselves, so nothing is passed back here.
 */
import type { FontSizeModalConfig } from '@/config/formats/articleControls';
import { getColorFromConfig } from '@/config/look/colors';
import { locale } from '@/foundation/texts/locale';
import { useAppDispatch } from '@/store/hooks';
import { setFontSize } from '@/store/slices/settingsReducer';
import type { AppThunk } from '@/store/types';
import { Dialog } from '@/ui/kit/Dialog';
import { DismissibleModal } from '@/ui/kit/DismissibleModal';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';
import { FontSize } from './FontSize';
import { FontSizeOverlay } from './FontSizeOverlay';

type Props = {
  /** Chooses the bar below the header. */
  confFontSizeModal: FontSizeModalConfig | undefined;
  viewSize: { width: number; height: number };
  setShowFontSize: (isShown: boolean) => void;
  headerHeight: number;
};

/** The press that has chosen a size can be the one that closes the panel. */
const keepTriedSize: AppThunk = (dispatch, getState) => {
  // Read from the store at the moment of closing, since a value from the last render could be
  // older than the press. A size of 0 means that none was tried, and the stored one stays.
  const { fontSizeCurView } = getState().settingsReducer;
  if (fontSizeCurView > 0) dispatch(setFontSize(fontSizeCurView));
};

/** Lets the reader try text sizes on the article. The one on show when it closes is kept. */
export function FontSizeComp({ confFontSizeModal, viewSize, setShowFontSize, headerHeight }: Props) {
  const dispatch = useAppDispatch();
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();

  const close = () => {
    setShowFontSize(false);
    dispatch(keepTriedSize);
  };
  // An empty object is a configuration too and leads to the bar.
  if (!confFontSizeModal) {
    return (
      <Dialog name={locale('article.fontsize')} onDismiss={close}>
        <FontSize />
      </Dialog>
    );
  }
  const { modalBackgroundColor } = confFontSizeModal;
  // The bar starts 10 points below the header: a header of 56 puts it at 66. It takes the whole
  // width of the view.
  return (
    <DismissibleModal
      visible
      transparent
      animationType="none"
      accessibilityLabel={locale('article.fontsize')}
      onDismiss={close}
      modalBackgroundColor={
        modalBackgroundColor ? getColorFromConfig(customColors, modalBackgroundColor, scheme) : undefined
      }
      modalContainerStyle={{ position: 'absolute', left: 0, top: headerHeight + 10 }}
    >
      <FontSizeOverlay config={confFontSizeModal} width={viewSize.width} />
    </DismissibleModal>
  );
}
