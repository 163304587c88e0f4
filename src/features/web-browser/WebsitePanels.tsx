/*
 * Provides the two panels that the embedded browser lays over its content while a page loads or
 * when it cannot be shown. Both share one panel style and keep no state, so the browser decides
 * when each appears and what its buttons do.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { OrlavoButton } from '@/ui/buttons/OrlavoButton';
import { PALETTE } from '@/ui/look/colors';
import { earthOutline } from '@/ui/pictures/glyphs/earth-outline';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { Medallion } from '@/ui/states/Medallion';
import { Text } from '@/ui/text/Text';

export function LoadingPanel() {
  const { t } = useTranslation('common');
  return (
    <View style={styles.panel}>
      <ActivityIndicator size="small" />
      <Text style={styles.text}>{t('embeddedBrowser.loading')}</Text>
    </View>
  );
}

interface ErrorPanelProps {
  message: string;
  /**
   * Without this the retry button is left out. The browser passes it for a failed load but not for
   * a rejected address, where there is no web view to reload.
   */
  onRetry?: () => void;
  onClose: () => void;
}

/**
 * The message has the alert role so that screen readers can announce it when the panel appears,
 * without the user having to find it.
 */
export function ErrorPanel({ message, onRetry, onClose }: ErrorPanelProps) {
  const { t } = useTranslation('common');
  return (
    <View style={styles.panel}>
      <Medallion glyph={earthOutline} />
      <Text role="alert" style={styles.text}>
        {message}
      </Text>
      <View style={styles.actions}>
        {onRetry && (
          <OrlavoButton
            variant="primary"
            size="full"
            accessibilityLabel={t('embeddedBrowser.actions.retry')}
            analytics="web-browser.embedded_browser.retry"
            onPress={onRetry}
          >
            {t('embeddedBrowser.actions.retry')}
          </OrlavoButton>
        )}
        <OrlavoButton
          variant="outline"
          size="full"
          accessibilityLabel={t('embeddedBrowser.actions.close')}
          analytics="web-browser.embedded_browser.close"
          onPress={onClose}
        >
          {t('embeddedBrowser.actions.close')}
        </OrlavoButton>
      </View>
    </View>
  );
}

/**
 * Absolute filling takes the panel out of the layout, so it covers the web view instead of pushing
 * it aside. The web view stays mounted underneath, which is what lets a retry reload it.
 */
const styles = StyleSheet.create({
  panel: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    paddingHorizontal: 32,
    backgroundColor: PALETTE.page,
  },
  text: { color: PALETTE.slate, fontSize: 15, lineHeight: 22, textAlign: 'center' },
  actions: { width: '100%', gap: 12, marginTop: 12 },
});
