import { useEffect } from 'react';
import type { ArticleLayout } from '@/config/formats/articleLayout';
import { setArticleLayout } from '@/config/loading/article/setArticleLayout';
import { batch } from '@/store/batch';
import { fillIn } from '@/store/fillIn';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setFontSize, setFontSizeCurView } from '@/store/slices/settingsReducer';
import { useDeviceType } from '@/ui/device/useDeviceType';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';
import { useArticleConfig } from '../articleConfig';

/** The layout document's text size for the device. */
export function useBaseFontSize(): number | undefined {
  const { baseFontSize } = useArticleConfig() ?? {};
  return useDeviceType() === 'phone' ? baseFontSize?.smartphone : baseFontSize?.tablet;
}

/** Keeps the styles of all articles in step with layout, colours and the reader's text size. */
export function useArticleStyles(layout: ArticleLayout | undefined, isFontSizeShown: boolean): void {
  const dispatch = useAppDispatch();
  const articleConfig = useArticleConfig();
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  const deviceType = useDeviceType();
  const fontSize = useAppSelector(({ settingsReducer }) => settingsReducer.fontSize);
  const triedSize = useAppSelector(({ settingsReducer }) => settingsReducer.fontSizeCurView);
  const firstSize = useBaseFontSize();

  useEffect(() => {
    if (fontSize || !firstSize) return;
    fillIn(() =>
      batch(() => {
        dispatch(setFontSize(firstSize));
        dispatch(setFontSizeCurView(firstSize));
      }),
    );
  }, [dispatch, fontSize, firstSize]);

  // The size was perhaps changed in the settings, or tried on an article that was left before the choice was made.
  const isStale = !isFontSizeShown && fontSize > 0 && triedSize !== fontSize;
  useEffect(() => {
    if (isStale) dispatch(setFontSizeCurView(fontSize));
  }, [dispatch, isStale, fontSize]);

  const baseFontSize = (isFontSizeShown && triedSize) || fontSize;
  useEffect(() => {
    if (!articleConfig || !layout || !(baseFontSize > 0)) return;
    const look = { customColors, scheme, articleConfig, baseFontSize, deviceType };
    dispatch(setArticleLayout(layout, look, isFontSizeShown));
  }, [dispatch, articleConfig, layout, customColors, scheme, baseFontSize, deviceType, isFontSizeShown]);
}
