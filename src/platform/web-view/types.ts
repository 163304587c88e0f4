import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface AppWebViewHandle {
  goBack(): void;
  reload(): void;
}

export interface AppWebViewProps {
  url: string;
  ref?: Ref<AppWebViewHandle>;
  // What the screen reader calls the page.
  title?: string;
  // Asked before each address; a refused one is not opened anywhere.
  shouldLoad?: (url: string) => boolean;
  onLoadStart?: () => void;
  onLoadEnd?: () => void;
  // The page could not be fetched, or the server answered with an error.
  onLoadFailed?: () => void;
  onNavigate?: (navigation: { url: string; canGoBack: boolean }) => void;
  // A text that the page posts to the app.
  onMessage?: (message: string) => void;
  style?: StyleProp<ViewStyle>;
}
