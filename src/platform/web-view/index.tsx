import { useImperativeHandle, useReducer, useRef } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, Platform, View } from 'react-native';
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
  const view = useRef<WebView<object>>(null);
  useImperativeHandle(ref, () => ({
    goBack: () => view.current?.goBack(),
    reload: () => view.current?.reload(),
    postMessage: (message) => view.current?.postMessage(message),
  }));
  const [life, startAnew] = useReducer((count: number) => count + 1, 0);
  const isErrorPage = useRef(false);
  const end = () => {
    const hasFailed = isErrorPage.current;
    isErrorPage.current = false;
    if (hasFailed) onLoadFailed?.();
    else onLoadEnd?.();
  };

  return (
    <WebView
      {...(seamless ? SEAMLESS : { contentInsetAdjustmentBehavior: 'automatic' })}
      key={life}
      ref={view}
      source={{ uri: url }}
      accessibilityLabel={title}
      // What isn't on this list would be handed to other apps. Every address comes to shouldLoad instead.
      originWhitelist={['*']}
      // Frames belong to the page that holds them. Only iOS asks for them.
      onShouldStartLoadWithRequest={({ url, isTopFrame }) => isTopFrame === false || shouldLoad(url)}
      mixedContentMode="compatibility"
      javaScriptCanOpenWindowsAutomatically={false}
      setSupportMultipleWindows={false}
      // Android also tells a start, and no end, when a page changes its own address or has failed. Nothing loads then.
      onLoadStart={({ nativeEvent }) => (Platform.OS !== 'android' || nativeEvent.loading) && onLoadStart?.()}
      // An error page counts as failed once it has come: Android tells of it before the load begins.
      onHttpError={() => {
        isErrorPage.current = true;
      }}
      onLoadEnd={end}
      // While a part of the page still loads, its change of address passes for a load. All that Android tells then is
      // that everything has come.
      onLoadProgress={({ nativeEvent }) => Platform.OS === 'android' && nativeEvent.progress === 1 && end()}
      onError={onLoadFailed}
      // In place of the library's own words.
      renderError={() => <View />}
      // The system ends pages of an app in the background when it needs their memory, and leaves them white.
      onContentProcessDidTerminate={() => view.current?.reload()}
      onRenderProcessGone={startAnew}
      onNavigationStateChange={onNavigate}
      onMessage={onMessage && (({ nativeEvent }) => onMessage(nativeEvent.data))}
      onScroll={
        onScroll &&
        ((event: NativeSyntheticEvent<NativeScrollEvent>) => onScroll(event.nativeEvent.contentOffset.y))
      }
      style={[seamless && { backgroundColor: 'transparent' }, style]}
    />
  );
}
