/*
 * Shows one web address inside the app, under a header with a back button. The address is checked
 * before a web view is created, and the same check then decides which later addresses may load.
 * Load events move a single state between loading, shown and failed, which selects the panel laid
 * over the web view. The header and the hardware back key share one way back: through the page
 * history first, then out of the screen.
 */
import { useFocusEffect, useLocalSearchParams } from 'expo-router';
import { useCallback, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/i18n';
import { subscribeBackKey } from '@/platform/back-key';
import { AppWebView, type AppWebViewHandle } from '@/platform/web-view';
import { AppBackground } from '@/ui/look/AppBackground';
import { goBackOr } from '@/ui/page/go-back';
import { InsetPageHeader } from '@/ui/page/headers';
import { validateEmbeddedWebsite } from './embedded-website';
import { ErrorPanel, LoadingPanel } from './WebsitePanels';

export function EmbeddedBrowserScreen() {
  const { url } = useLocalSearchParams();
  // A repeated query parameter arrives as an array. It becomes an empty address, which fails the
  // check and brings up the error panel.
  const address = typeof url === 'string' ? url : '';
  // The key remounts Browser for a new address, so the check result, title, history flag and load
  // state all start afresh.
  return <Browser key={address} address={address} />;
}

function Browser({ address }: { address: string }) {
  const { t } = useTranslation('common');
  const { left, right } = useSafeAreaInsets();
  const webView = useRef<AppWebViewHandle>(null);

  const [result] = useState(() => validateEmbeddedWebsite(address));
  const [title, setTitle] = useState(result.ok ? result.website.hostname : '');
  const [hasHistory, setHasHistory] = useState(false);
  // A load end does not turn failed into shown, or the error panel would vanish when a failed load
  // finishes. Only a new load start or a retry leaves failed.
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading');

  const close = () => goBackOr('/');
  const goBack = () => {
    if (hasHistory) webView.current?.goBack();
    else close();
  };
  const retry = () => {
    // Replaces the error panel at once, before the web view reports its new load.
    setState('loading');
    webView.current?.reload();
  };

  // The back key handler is subscribed once per focus and would otherwise keep the goBack of the
  // first render, where hasHistory is still false. Through the ref it reaches the newest one.
  const latestGoBack = useRef(goBack);
  latestGoBack.current = goBack;
  useFocusEffect(
    useCallback(
      () =>
        subscribeBackKey(() => {
          latestGoBack.current();
          return true;
        }),
      [],
    ),
  );

  const onNavigate = (navigation: { url: string; canGoBack: boolean }) => {
    const next = validateEmbeddedWebsite(navigation.url);
    // An address that fails the check leaves the title and history flag as they were.
    if (!next.ok) return;
    setHasHistory(navigation.canGoBack);
    setTitle(next.website.hostname);
  };

  return (
    <AppBackground>
      <View style={[styles.page, { paddingLeft: left, paddingRight: right }]}>
        <InsetPageHeader
          title={title}
          titleEllipsizeMode="head"
          accessibilityLabel={t('embeddedBrowser.accessibility.back')}
          onBackPress={goBack}
        />
        <View style={styles.content}>
          {result.ok && (
            <AppWebView
              ref={webView}
              url={result.website.url}
              title={title}
              shouldLoad={(url) => validateEmbeddedWebsite(url).ok}
              onLoadStart={() => setState('loading')}
              onLoadEnd={() => setState((current) => (current === 'failed' ? current : 'shown'))}
              onLoadFailed={() => setState('failed')}
              onNavigate={onNavigate}
            />
          )}
          {!result.ok && <ErrorPanel message={t('embeddedBrowser.errors.invalidUrl')} onClose={close} />}
          {result.ok && state === 'failed' && (
            <ErrorPanel message={t('embeddedBrowser.errors.loadFailed')} onRetry={retry} onClose={close} />
          )}
          {result.ok && state === 'loading' && <LoadingPanel />}
        </View>
      </View>
    </AppBackground>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 }, content: { flex: 1 } });
