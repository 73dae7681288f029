import { StyleSheet, View } from 'react-native';
import { useConfig } from '@/config/accessors/configValue';
import { useAppSelector } from '@/store/hooks';
import { editionTestID } from '@/ui/kit/testIds';
import { useColorFromConfig } from '@/ui/look/useColorFromConfig';
import { PublicationProgressCircle } from './PublicationProgressCircle';

type Props = {
  uuid: string;
  /** Of the drawn cover. */
  width: number;
  height: number;
  heightFraction: number;
  /** Not while the edition is on the device. */
  isShown: boolean;
};

/** How far an edition's download is, over its cover: in a circle, or as a line where the publisher has none. */
export function CoverProgress({ uuid, width, height, heightFraction, isShown }: Props) {
  const circle = useConfig('commonGui.progressCircle');
  const backgroundColor = useColorFromConfig('commonGui.progressBar', 'black');
  const progress = useAppSelector((state) => state.progress.data[uuid]?.loadingProgress);
  if (height <= 0) return null;
  if (circle) {
    return (
      <PublicationProgressCircle conf={circle} bottom={height * heightFraction} progress={progress} isShown={isShown} />
    );
  }
  if (!isShown || !progress) return null;
  return (
    <View
      pointerEvents="none"
      style={[styles.bar, { top: height - 4, width: (width * progress) / 100, backgroundColor }]}
      {...editionTestID('progress')}
    />
  );
}

const styles = StyleSheet.create({ bar: { position: 'absolute', left: 0, height: 2 } });
