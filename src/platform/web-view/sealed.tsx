import { StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';
import { useSealedDocument } from './sealed-document';
import type { SealedWebViewProps } from './types';

export function SealedWebView(props: SealedWebViewProps) {
  const { title, scrolls = true, style } = props;
  const { source, receive } = useSealedDocument(props);
  return (
    <WebView
      key={source}
      source={{ html: source }}
      accessibilityLabel={title}
      // What isn't on this list would be handed to other apps.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ url }) => url === 'about:blank'}
      setSupportMultipleWindows={false}
      allowsLinkPreview={false}
      domStorageEnabled={false}
      scrollEnabled={scrolls}
      showsHorizontalScrollIndicator={false}
      showsVerticalScrollIndicator={scrolls}
      onMessage={({ nativeEvent }) => receive(nativeEvent.data)}
      containerStyle={[styles.container, style]}
      style={styles.clear}
    />
  );
}

const styles = StyleSheet.create({
  container: { flex: 0 },
  clear: { backgroundColor: 'transparent' },
});
