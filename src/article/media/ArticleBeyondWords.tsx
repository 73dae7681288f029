/*
 * Shows a button that turns into an embedded player once it is pressed. The press sets isOpen at
 * once and asks fetchPlayerPage for an HTML page, which arrives later through setPage and fills
 * the box that already stands there. Both states live in the component, so they last until it is
 * unmounted.
 */
import { useState } from 'react';
import { type FlexAlignType, StyleSheet, Text, View } from 'react-native';
import { useGeneralTimeout } from '@/config/accessors/configValue';
import type { BeyondWords } from '@/config/formats/articleLayout';
import { getMarginStyles, getMarginWidth, getPaddingStyles, getPaddingWidth } from '@/config/look/insets';
import { getTextElementStyles } from '@/config/look/texts';
import { EmbeddedPlayer } from '@/platform/embeddedPlayer';
import { useAppSelector } from '@/store/hooks';
import { useNetInfo } from '@/ui/device/NetInfoProvider';
import { IconViewConfig } from '@/ui/kit/IconViewConfig';
import { PressArea } from '@/ui/kit/PressArea';
import { articleTestID } from '@/ui/kit/testIds';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';
import { fetchPlayerPage } from './speechService';

type Props = { config: BeyondWords; deviceWidth: number; projectId: string; articleId: string };

const [HEIGHT, MAX_WIDTH, ICON_SIZE] = [60, 400, 32];

/** Opens the player of the speech service for the article. */
export function ArticleBeyondWords({ config, deviceWidth, projectId, articleId }: Props) {
  // An unknown reachability counts as offline, so nothing is drawn until the network is confirmed.
  const isOnline = useNetInfo()?.isInternetReachable === true;
  const timeout = useGeneralTimeout();
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  const fontSize = useAppSelector(({ settingsReducer }) => settingsReducer.fontSize);
  const [isOpen, setIsOpen] = useState(false);
  const [page, setPage] = useState<string>();
  // This return has to stay below the hooks, as React needs the same hooks in the same order on
  // each render. The component stays mounted while it draws nothing, so an opened player returns
  // with the network.
  if (!isOnline) return null;

  const { icon, text, alignSelf = 'flex-start' } = config;
  const height = config.height || HEIGHT;
  const place = [{ alignSelf: alignSelf as FlexAlignType }, getMarginStyles(config), getPaddingStyles(config)];
  if (isOpen) {
    // Margins and paddings surround the player and come off the available width: 375 less 16 in
    // all leaves 359, which is below the default limit of 400.
    const width = Math.min(
      config.maxWidth || MAX_WIDTH,
      deviceWidth - getMarginWidth(config) - getPaddingWidth(config),
    );
    return (
      <View style={place}>
        <View style={[styles.player, { width, height }]} {...articleTestID('beyondwords_player')}>
          {page ? <EmbeddedPlayer source={{ html: page }} style={{ width, height }} /> : null}
        </View>
      </View>
    );
  }
  const open = () => {
    // Opening before the answer keeps the place of the player and removes the button, so a second
    // press can't send another request. If the page comes back undefined, the box stays empty.
    setIsOpen(true);
    void fetchPlayerPage(projectId, articleId, timeout).then(setPage);
  };
  return (
    <PressArea
      style={[styles.button, { height }, place]}
      accessibilityLabel={text?.label}
      onPress={open}
      {...articleTestID('beyondwords')}
    >
      <IconViewConfig name={icon?.name} size={icon?.size || ICON_SIZE} color={icon?.color} />
      <Text
        style={[
          getTextElementStyles(customColors, text, scheme),
          { fontSize: fontSize * (text?.fontSizeFactor || 1) },
          getMarginStyles(text),
          getPaddingStyles(text),
        ]}
      >
        {text?.label}
      </Text>
    </PressArea>
  );
}

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center' },
  player: { backgroundColor: '#f5f5f5', justifyContent: 'center' },
});
