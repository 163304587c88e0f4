import { useImperativeHandle, useRef } from 'react';
import { WebView } from 'react-native-webview';
import type { AppWebViewProps } from './types';

export { SealedWebView } from './sealed';
export type { AppWebViewHandle, AppWebViewProps, SealedWebViewProps } from './types';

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
  style,
}: AppWebViewProps) {
  const view = useRef<WebView>(null);
  useImperativeHandle(ref, () => ({
    goBack: () => view.current?.goBack(),
    reload: () => view.current?.reload(),
  }));

  return (
    <WebView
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
      style={style}
    />
  );
}
