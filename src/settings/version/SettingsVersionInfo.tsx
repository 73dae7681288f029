/*
 * Builds a table of facts about the installed app, with a heading above it and one row for each
 * fact. useFacts gathers pairs of a short key and a ready text from the build values, the
 * configuration address and the session's PDF settings. The component turns each pair into a row
 * whose label comes from the texts and whose value is fitted into the wider right column. Nothing
 * is kept here, so a change in the store shows at the next render.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useServer } from '@/backends/backends';
import { getEnvGenerationDate, getEnvGitTag, getEnvVersion } from '@/foundation/buildValues';
import { locale } from '@/foundation/texts/locale';
import { useAppSelector } from '@/store/hooks';
import { FittedText } from '@/ui/kit/FittedText';
import { useListingLabelColor } from '@/ui/look/listingColors';
import { useColorFromConfig } from '@/ui/look/useColorFromConfig';
import { useDefaultColors } from '@/ui/look/useDefaultColors';
import { configTail } from './configTail';

/**
 * Each key serves twice: as the end of the text name `settings.info.<key>` and as the React key of
 * its row. A new fact therefore needs a text of its own and a key that no other row has.
 */
function useFacts(): [key: string, value: string][] {
  const { hasVersionRow } = useServer();
  const configUrl = useAppSelector((state) => state.config.loadConfigUrl);
  const usePdf = useAppSelector((state) => state.session.usePdf);
  const dpi = useAppSelector((state) => state.session.pdfDpi);
  const maxZoom = useAppSelector((state) => state.session.pdfMaxZoom);
  // The order here is the order on screen. In the last entry a dpi of 0 or none drops its part:
  // with usePdf, 150 and 3 it reads "PDF, 150 dpi, maxZoom: 3", without a dpi "PDF, maxZoom: 3".
  return [
    ['version', getEnvVersion()],
    // Its servers don't tell their version so far.
    ...(hasVersionRow ? [['fcmsversion', ''] as [string, string]] : []),
    ['generated', getEnvGenerationDate()],
    ['gittag', getEnvGitTag()],
    ['config', configTail(configUrl ?? '')],
    ['pdfparam', `${usePdf ? 'PDF' : 'JPP'}, ${dpi ? `${dpi} dpi, ` : ''}maxZoom: ${maxZoom}`],
  ];
}

/** What the publisher's support asks for: versions and where the configuration comes from. */
export function SettingsVersionInfo({ width }: { width: number }) {
  const color = useListingLabelColor();
  const valueColor = useColorFromConfig('listingUI.value.color', useDefaultColors().lightTextColor);
  return (
    <View style={{ width }}>
      <Text role="heading" style={[styles.title, { color }]}>
        {locale('settings.info.title')}
      </Text>
      <View style={styles.table}>
        {useFacts().map(([key, value]) => (
          <View key={key} style={styles.row}>
            <Text allowFontScaling={false} numberOfLines={1} style={[styles.text, styles.label, { color }]}>
              {locale(`settings.info.${key}`)}
            </Text>
            <View style={styles.value}>
              <FittedText isFitted style={[styles.text, { color: valueColor }]}>
                {value}
              </FittedText>
            </View>
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * The weights 7 and 13 are the same in every row, which keeps labels and values in line as two
 * columns.
 */
const styles = StyleSheet.create({
  title: { fontSize: 18, fontWeight: 'bold', textAlign: 'center', paddingVertical: 10 },
  table: { paddingVertical: 5 },
  row: { flexDirection: 'row', marginBottom: 10 },
  label: { flex: 7, paddingHorizontal: 10 },
  value: { flex: 13, paddingRight: 10 },
  text: { fontSize: 16, lineHeight: 20 },
});
