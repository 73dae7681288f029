/*
 * Registers a root component that draws one fixed text and nothing else.
 */
import { registerRootComponent } from 'expo';
import { Text, View } from 'react-native';

registerRootComponent(() => (
  <View testID="drawn">
    <Text>Leer</Text>
  </View>
));
