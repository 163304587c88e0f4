/*
 * Shows one of two legal documents in a web view under a translated title, in the language of the
 * locale store. Loading starts as true, so the spinner is there from the first render, and the web
 * view's start and end events switch it from then on.
 */
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { AppWebView } from '@/platform/web-view';
import { useLocaleStore } from '@/store/locale.store';
import { ActivityIndicator } from '@/ui/ActivityIndicator';
import { AppBackground } from '@/ui/AppBackground';
import { InsetPageHeader } from '@/ui/headers';
import { getLegalPageUrl, type LegalDocument } from '../utils/legal-page';

const LONGEST_WAIT_MS = 15_000;

const TITLES = { userAgreement: 'termsAgreement.terms', privacyPolicy: 'termsAgreement.privacy' } as const;

interface LegalDocumentPageProps {
  document: LegalDocument;
  onBack: () => void;
}

export function LegalDocumentPage({ document, onBack }: LegalDocumentPageProps) {
  const { t } = useTranslation(['auth', 'common']);
  const locale = useLocaleStore((state) => state.locale);
  const [isLoading, setLoading] = useState(true);

  // A page whose end event doesn't come is uncovered after 15 seconds. An end event before that
  // clears the timer, and a later load start sets a new one.
  useEffect(() => {
    if (!isLoading) return;
    const timer = setTimeout(() => setLoading(false), LONGEST_WAIT_MS);
    return () => clearTimeout(timer);
  }, [isLoading]);

  return (
    <AppBackground>
      <InsetPageHeader
        title={t(TITLES[document])}
        accessibilityLabel={t('common:embeddedBrowser.accessibility.back')}
        backButtonAnalytics="legal.document.back"
        onBackPress={onBack}
      />
      <View style={styles.content}>
        <AppWebView
          url={getLegalPageUrl(document, locale)}
          title={t(TITLES[document])}
          onLoadStart={() => setLoading(true)}
          onLoadEnd={() => setLoading(false)}
          style={isLoading && styles.unseen}
        />
        {isLoading && <ActivityIndicator size="large" color="#8D35FF" style={styles.indicator} />}
      </View>
    </AppBackground>
  );
}

/**
 * The unseen web view is transparent but stays mounted at full size, so it goes on loading beneath
 * the spinner.
 */
const styles = StyleSheet.create({
  content: { flex: 1 },
  unseen: { opacity: 0 },
  indicator: { ...StyleSheet.absoluteFill },
});
