/*
 * Draws a link as one pressable area whose inside depends on its measured size. The size goes
 * through layoutImageLink, which yields the picture's share and the direction of the row; while no
 * size is there, neither picture nor texts are drawn. The link itself gives the background colour,
 * its layout's contentBox the rest of the box, and the texts come ready-chosen from the caller.
 */
import { StyleSheet, View } from 'react-native';
import type { LinkConfig } from '@/config/formats/cells/linkCell';
import { getColorFromConfig } from '@/config/look/colors';
import { Picture } from '@/platform/picture';
import { useAppSelector } from '@/store/hooks';
import { PressArea } from '@/ui/kit/PressArea';
import { buttonTestID } from '@/ui/kit/testIds';
import { useMeasuredSize } from '@/ui/kit/useMeasuredSize';
import { imageFits } from '@/ui/look/imageFits';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';
import { useStaticPicture } from '@/ui/look/useStaticPicture';
import { useBoxLook } from '../components/useBoxLook';
import { ImageLinkText, type LinkTexts } from './ImageLinkText';
import { layoutImageLink } from './layoutImageLink';

type Props = { link: LinkConfig; texts: LinkTexts; onPress: () => void };

/** A link with a picture, and its texts beside or below. */
export function ImageLink({ link, texts, onPress }: Props) {
  const { layout } = link;
  const { size, measured } = useMeasuredSize();
  const address = useStaticPicture(link.imageUrl);
  // The address alone is not enough: the picture waits until the session has noted the static
  // files as loaded.
  const isLoaded = useAppSelector(({ session }) => session.staticFilesLoaded !== undefined);
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  const ground = useBoxLook(link);
  // The shadow is overridden after the spread, so one configured for contentBox is not drawn here.
  const look = useBoxLook({ ...layout?.contentBox, shadow: undefined });
  const imageLook = useBoxLook(layout?.contentBox?.image);
  // Empty strings count as no text. Without texts the picture is shown whole, and webTitle becomes
  // the label that is read out.
  const hasTexts = Boolean(texts.title || texts.description || texts.metadata);
  // For 400 by 200 the picture lies beside the texts and is 122.24 wide, or 200 with forceSquare.
  const place = size && layoutImageLink(size, layout?.forceSquare === true);
  return (
    <PressArea
      style={[styles.fill, { backgroundColor: ground.backgroundColor }, look]}
      accessibilityLabel={hasTexts ? undefined : link.webTitle}
      onPress={onPress}
      {...buttonTestID('link')}
    >
      <View {...measured} style={[styles.fill, place?.isBeside && styles.row]}>
        {place && address && isLoaded ? (
          <Picture
            source={address}
            contentFit={hasTexts ? imageFits[layout?.resizeMode ?? 'cover'] : 'contain'}
            contentPosition="top"
            cachePolicy="memory"
            accessibilityLabel=""
            style={[
              place.image,
              { backgroundColor: getColorFromConfig(customColors, layout?.imageBackgroundColor, scheme) },
              { borderRadius: imageLook.borderRadius, borderWidth: imageLook.borderWidth },
              { borderColor: imageLook.borderColor },
            ]}
          />
        ) : null}
        {place && hasTexts ? <ImageLinkText layout={layout} texts={texts} /> : null}
      </View>
    </PressArea>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 }, row: { flexDirection: 'row' } });
