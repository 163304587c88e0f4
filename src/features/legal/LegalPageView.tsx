/*
 * Shows a web page under a header whose title depends on whose page it is. The given url is
 * validated before anything loads, and a url that fails gets an empty state. WebPage then reports
 * each valid address that it reaches, and LegalPageView works out the heading again from that
 * address. A spinner or an error covers the web view while it stays mounted underneath.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { validateEmbeddedWebsite } from '@/features/web-browser/public/embedded-website';
import { useTranslation } from '@/i18n';
import { AppWebView, type AppWebViewHandle } from '@/platform/web-view';
import { AppBackground } from '@/ui/look/AppBackground';
import { PALETTE } from '@/ui/look/colors';
import { InsetPageHeader } from '@/ui/page/headers';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { Empty } from '@/ui/states/Empty';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { isOwnWebsite } from './legal-page';

const LONGEST_WAIT_MS = 15_000;

interface LegalPageViewProps {
  title: string;
  url: string;
  // The server's name for a page that isn't ours.
  bannerTitle?: string | null;
  onBack: () => void;
}

export function LegalPageView({ title, url, bannerTitle, onBack }: LegalPageViewProps) {
  const { t } = useTranslation(['profile', 'common']);
  // The visit remembers which url it started from. When the url prop changes, from no longer
  // matches and the old address is ignored in that same render, with no effect to reset it.
  const [visit, setVisit] = useState({ from: url, url });
  const first = validateEmbeddedWebsite(url);
  const shown = visit.from === url ? validateEmbeddedWebsite(visit.url) : first;
  // Anybody can write a link: a page that isn't ours goes by its host, unless the server names it.
  const stranger = shown.ok && !isOwnWebsite(shown.website.url) ? shown.website.hostname : null;
  // The server's name belongs to the host of the first page. If a banner opens a.example and a
  // link leads on to b.example, the heading changes from bannerTitle to b.example.
  const isNamed = first.ok && first.website.hostname === stranger;
  // A host that is too long loses its start, because its end tells whose domain it is.
  const heading = stranger ? (isNamed && bannerTitle) || stranger : title;
  return (
    <AppBackground>
      <InsetPageHeader
        title={first.ok ? heading : t('legalPage.title')}
        titleEllipsizeMode={heading === stranger ? 'head' : 'tail'}
        accessibilityLabel={t('common:embeddedBrowser.accessibility.back')}
        backButtonAnalytics="legal.document.back"
        onBackPress={onBack}
      />
      {first.ok ? (
        <WebPage
          title={heading}
          url={first.website.url}
          onArrive={(next) => setVisit({ from: url, url: next })}
        />
      ) : (
        <Empty title={t('legalPage.invalidUrl')} />
      )}
    </AppBackground>
  );
}

function WebPage({ title, url, onArrive }: { title: string; url: string; onArrive: (url: string) => void }) {
  const { t } = useTranslation('common');
  const webView = useRef<AppWebViewHandle>(null);
  // A load end after a failure keeps 'failed', or the error would vanish from over a page that
  // didn't load. A new start or a retry leads out of it.
  const [phase, setPhase] = useState<'loading' | 'shown' | 'failed'>('loading');

  // If no load end comes, the page is uncovered after 15 seconds as far as it has got. Another
  // start while still loading doesn't extend the wait.
  useEffect(() => {
    if (phase !== 'loading') return;
    const timer = setTimeout(() => setPhase('shown'), LONGEST_WAIT_MS);
    return () => clearTimeout(timer);
  }, [phase]);

  return (
    <View style={styles.page}>
      <AppWebView
        ref={webView}
        url={url}
        title={title}
        shouldLoad={(next) => validateEmbeddedWebsite(next).ok}
        onNavigate={(page) => validateEmbeddedWebsite(page.url).ok && onArrive(page.url)}
        onLoadStart={() => setPhase('loading')}
        onLoadEnd={() => setPhase((last) => (last === 'failed' ? last : 'shown'))}
        onLoadFailed={() => setPhase('failed')}
        style={phase !== 'shown' && styles.unseen}
      />
      {phase === 'loading' && <ActivityIndicator size="large" color={PALETTE.brand} style={styles.cover} />}
      {phase === 'failed' && (
        <LoadFailed
          analytics="legal.document.retry"
          message={t('embeddedBrowser.errors.loadFailed')}
          onRetry={() => {
            // Android tells of a start only once the page has answered.
            setPhase('loading');
            webView.current?.reload();
          }}
          style={styles.cover}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  unseen: { opacity: 0 },
  cover: { ...StyleSheet.absoluteFill },
});
