/*
 * Shows one web page inside the app, or a short refusal when validateEmbeddedWebsite turns the
 * address down. LegalPageView remembers the address last reached and works out the heading from
 * it, while WebPage runs the web view and reports accepted addresses back through onArrive. The
 * web view keeps getting the address from the props, so following a link changes the heading but
 * not the url handed down.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { validateEmbeddedWebsite } from '@/features/web-browser/public/embedded-website';
import { useTranslation } from '@/i18n';
import { AppWebView } from '@/platform/web-view';
import { ActivityIndicator } from '@/ui/ActivityIndicator';
import { AppBackground } from '@/ui/AppBackground';
import { PALETTE } from '@/ui/colors';
import { FONT_FAMILY } from '@/ui/fonts';
import { InsetPageHeader } from '@/ui/headers';
import { Text } from '@/ui/Text';
import { isOwnWebsite } from '../utils/legal-page';

/**
 * The spinner gives way after this time even if the web view reports neither an end nor a failure,
 * so a stalled load can't hide the page for good.
 */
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
  // The visit keeps the url prop it began from. When the prop changes, `from` no longer matches
  // and this same render falls back to the new address, so no effect is needed to reset the state.
  const [visit, setVisit] = useState({ from: url, url });
  const first = validateEmbeddedWebsite(url);
  const shown = visit.from === url ? validateEmbeddedWebsite(visit.url) : first;
  // Anybody can write a link: a page that isn't ours goes by its host, unless the server names it.
  const stranger = shown.ok && !isOwnWebsite(shown.website.url) ? shown.website.hostname : null;
  // The server's name goes with the host of the first address only. Once the reader moves on to
  // another foreign host, the heading is that bare host, even if bannerTitle is set.
  const isNamed = first.ok && first.website.hostname === stranger;
  const heading = stranger ? (isNamed && bannerTitle) || stranger : title;
  return (
    <AppBackground>
      <InsetPageHeader
        title={first.ok ? heading : t('legalPage.title')}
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
        <View style={styles.refusal}>
          <Text style={styles.refusalText}>{t('legalPage.invalidUrl')}</Text>
        </View>
      )}
    </AppBackground>
  );
}

function WebPage({ title, url, onArrive }: { title: string; url: string; onArrive: (url: string) => void }) {
  const [isLoading, setLoading] = useState(true);

  useEffect(() => {
    // The timer runs only during a load. An end or failure flips isLoading and the cleanup cancels
    // the timer; a later load start sets a new one.
    if (!isLoading) return;
    const timer = setTimeout(() => setLoading(false), LONGEST_WAIT_MS);
    return () => clearTimeout(timer);
  }, [isLoading]);

  // The web view stays mounted at zero opacity during a load, because it is what does the loading;
  // the spinner lies over it.
  return (
    <View style={styles.page}>
      <AppWebView
        url={url}
        title={title}
        shouldLoad={(next) => validateEmbeddedWebsite(next).ok}
        onNavigate={(page) => validateEmbeddedWebsite(page.url).ok && onArrive(page.url)}
        onLoadStart={() => setLoading(true)}
        onLoadEnd={() => setLoading(false)}
        onLoadFailed={() => setLoading(false)}
        style={isLoading && styles.unseen}
      />
      {isLoading && <ActivityIndicator size="large" color={PALETTE.brand} style={styles.indicator} />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  unseen: { opacity: 0 },
  indicator: { ...StyleSheet.absoluteFill },
  refusal: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 32 },
  refusalText: {
    color: PALETTE.greyDark,
    fontFamily: FONT_FAMILY.poppinsRegular,
    fontSize: 15,
    lineHeight: 23,
    textAlign: 'center',
  },
});
