import { useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { applog } from '@/foundation/log/applog';
import { locale } from '@/foundation/texts/locale';
import { useNetInfo } from '../device/NetInfoProvider';
import { useListingAreaBgndColor, useListingLabelColor } from '../look/listingColors';
import { useDefaultColors } from '../look/useDefaultColors';
import { IconViewConfig } from './IconViewConfig';

const log = applog.extend('NoConnection');

/** Stands in for content that needs the network. */
export function NoConnection() {
  const status = useNetInfo();
  const backgroundColor = useListingAreaBgndColor(useDefaultColors().bgndBlockColor);
  const color = useListingLabelColor();

  useEffect(() => {
    log.debug(`Show NoConnection: ${JSON.stringify(status)}`);
  });

  return (
    <View style={[styles.fill, { backgroundColor }]}>
      <IconViewConfig name="nonetwork" size={50} color="#B91C1C" />
      <Text allowFontScaling={false} style={[styles.text, { color }]}>
        {locale('global.no_network_connection')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: 18, marginTop: 10, paddingHorizontal: 16, textAlign: 'center' },
});
