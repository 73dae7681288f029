import { StyleSheet, Text, View } from 'react-native';
import type { IssuedEdition } from '@/foundation/records/edition';
import { writeIssueDay } from '@/foundation/writeIssueDay';
import { IconViewConfig } from '@/ui/kit/IconViewConfig';
import { useListingAreaBgndColor, useListingLabelColor } from '@/ui/look/listingColors';

type Props = { title: string | undefined; edition: IssuedEdition };

/** The shape of a newspaper page, height divided by width. */
export const PAGE_SHAPE = 1.4;

/** Stands in for a cover that the publisher doesn't have or that can't be fetched. */
export function NoCover({ title, edition }: Props) {
  const backgroundColor = useListingAreaBgndColor();
  const color = useListingLabelColor();
  return (
    <View style={[styles.page, { backgroundColor }]}>
      <IconViewConfig name="newspaper" size={48} color={color} />
      <Text style={[styles.title, { color }]}>{title ?? edition.name}</Text>
      <Text style={[styles.day, { color }]}>{writeIssueDay(edition.publicationDay)}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  // Below it tiles have the mark of their download.
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 12, paddingBottom: 46, gap: 10 },
  title: { fontSize: 20, fontWeight: 'bold', textAlign: 'center' },
  day: { fontSize: 15, textAlign: 'center' },
});
