/*
 * Shows one word, under the test ID that the first-visit measurement waits for.
 */
import { Text } from 'react-native';

export default function Index() {
  return <Text testID="hello">Hello</Text>;
}
