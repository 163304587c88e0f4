import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface AppWebViewHandle {
  goBack(): void;
  reload(): void;
  // The page hears it as a "message" event.
  postMessage(message: string): void;
}

export interface AppWebViewProps {
  url: string;
  ref?: Ref<AppWebViewHandle>;
  // What the screen reader calls the page.
  title?: string;
  // Asked before each address; a refused one is not opened anywhere. A browser keeps every page in its frame instead.
  shouldLoad?: (url: string) => boolean;
  onLoadStart?: () => void;
  onLoadEnd?: () => void;
  // The page could not be fetched, or the server answered with an error.
  onLoadFailed?: () => void;
  onNavigate?: (navigation: { url: string; canGoBack: boolean }) => void;
  // A text that the page posts to the app.
  onMessage?: (message: string) => void;
  // A browser learns it only from pages of our own site, which tell it.
  onScroll?: (offsetY: number) => void;
  // Passes for a screen of the app: no bounce, zoom or insets, and no ground of its own.
  seamless?: boolean;
  style?: StyleProp<ViewStyle>;
}

export interface SealedWebViewProps {
  // A whole document from outside. Its scripts, forms and frames do nothing, and it can't turn into another page.
  html: string;
  // The app's own script, which runs once the document has been read. It may call
  // `window.ReactNativeWebView.postMessage(text)`.
  script?: string;
  // What the screen reader calls the document.
  title: string;
  scrolls?: boolean;
  // What `script` has posted in this document, never in an earlier one.
  onMessage?: (message: string) => void;
  // A link to an http or https address was pressed. Other links do nothing.
  onLink?: (url: string) => void;
  style?: StyleProp<ViewStyle>;
}
