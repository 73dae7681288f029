import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ContainerTitle } from '@/config/formats/shared';
import { HeaderView } from '@/ui/kit/HeaderView';

/** The content of a cell below its title, if it has one. */
export function TitledCell({ title, children }: { title: ContainerTitle | undefined; children: ReactNode }) {
  return (
    <View style={styles.fill}>
      {title?.text ? <HeaderView titleConfig={title} /> : null}
      <View style={styles.fill}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
