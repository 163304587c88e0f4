import { useImperativeHandle, useRef } from 'react';
import { WebView } from 'react-native-webview';
import type { AppWebViewProps } from './types';

export { SealedWebView } from './sealed';
export type { AppWebViewHandle, AppWebViewProps } from './types';

const SEAMLESS = {
  bounces: false,
  overScrollMode: 'never',
  automaticallyAdjustContentInsets: false,
  contentInset: { top: 0, bottom: 0 },
  contentInsetAdjustmentBehavior: 'never',
  scalesPageToFit: false,
  setBuiltInZoomControls: false,
} as const;

export function AppWebView({
  url,
  ref,
  title,
  shouldLoad = () => true,
  onLoadStart,
  onLoadEnd,
  onLoadFailed,
  onNavigate,
  onMessage,
  onScroll,
  seamless,
  style,
}: AppWebViewProps) {
  const view = useRef<WebView>(null);
  useImperativeHandle(ref, () => ({
    goBack: () => view.current?.goBack(),
    reload: () => view.current?.reload(),
    postMessage: (message) => view.current?.postMessage(message),
  }));

  return (
    <WebView
      {...(seamless && SEAMLESS)}
      ref={view}
      source={{ uri: url }}
      accessibilityLabel={title}
      // What isn't on this list would be handed to other apps. Every address comes to shouldLoad instead.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={(request) => shouldLoad(request.url)}
      javaScriptCanOpenWindowsAutomatically={false}
      setSupportMultipleWindows={false}
      onLoadStart={onLoadStart}
      onLoadEnd={onLoadEnd}
      onError={onLoadFailed}
      onHttpError={onLoadFailed}
      onNavigationStateChange={onNavigate}
      onMessage={onMessage && (({ nativeEvent }) => onMessage(nativeEvent.data))}
      onScroll={onScroll && (({ nativeEvent }) => onScroll(nativeEvent.contentOffset.y))}
      style={[seamless && { backgroundColor: 'transparent' }, style]}
    />
  );
}
