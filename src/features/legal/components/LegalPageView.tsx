import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppWebView } from '@/platform/web-view';
import { ActivityIndicator } from '@/ui/ActivityIndicator';
import { AppBackground } from '@/ui/AppBackground';
import { PALETTE } from '@/ui/colors';
import { FONT_FAMILY } from '@/ui/fonts';
import { InsetPageHeader } from '@/ui/headers';
import { Text } from '@/ui/Text';

const LONGEST_WAIT_MS = 15_000;

interface LegalPageViewProps {
  title: string;
  url: string;
  onBack: () => void;
}

export const LegalPageView = ({ title, url, onBack }: LegalPageViewProps) => (
  <AppBackground>
    <InsetPageHeader
      title={title}
      accessibilityLabel="Go back"
      backButtonAnalytics="legal.document.back"
      onBackPress={onBack}
    />
    {/^https?:\/\//i.test(url) ? (
      <WebPage title={title} url={url} />
    ) : (
      <View style={styles.refusal}>
        <Text style={styles.refusalText}>Invalid legal page URL.</Text>
      </View>
    )}
  </AppBackground>
);

function WebPage({ title, url }: { title: string; url: string }) {
  const [isLoading, setLoading] = useState(true);

  useEffect(() => {
    if (!isLoading) return;
    const timer = setTimeout(() => setLoading(false), LONGEST_WAIT_MS);
    return () => clearTimeout(timer);
  }, [isLoading]);

  return (
    <View style={styles.page}>
      <AppWebView
        url={url}
        title={title}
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
