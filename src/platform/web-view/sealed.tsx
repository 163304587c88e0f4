import { useReducer } from 'react';
import { StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';
import { useSealedDocument } from './sealed-document';
import type { SealedWebViewProps } from './types';

export function SealedWebView(props: SealedWebViewProps) {
  const { title, scrolls = true, style } = props;
  const { source, receive } = useSealedDocument(props);
  // The system ends pages of an app in the background when it needs their memory, and leaves them white.
  const [life, startAnew] = useReducer((count: number) => count + 1, 0);
  return (
    <WebView
      key={`${life} ${source}`}
      onContentProcessDidTerminate={startAnew}
      onRenderProcessGone={startAnew}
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
