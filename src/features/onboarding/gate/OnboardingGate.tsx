/*
 * Puts the outcome of useOnboardingGate on the screen: a failure layer with a retry, a busy layer,
 * or else the coordinator that may ask for the birth profile. It also tells its parent for which
 * user the content is visible.
 */
import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { GradientActionButton } from '@/ui/buttons/GradientActionButton';
import { PALETTE } from '@/ui/look/colors';
import { BusyLayer, useCoversPages } from '@/ui/overlays/BusyLayer';
import { Text } from '@/ui/text/Text';
import { parseOnboardingBusinessError } from '../state/onboarding-state';
import { isAuthEntryPath } from './onboarding-routes';
import { ProfileCompletionCoordinator } from './ProfileCompletionCoordinator';
import { useOnboardingGate } from './use-onboarding-gate';

interface OnboardingGateProps {
  onContentVisibilityChange?: (userId: string | null, visible: boolean) => void;
}

export function OnboardingGate({ onContentVisibilityChange }: OnboardingGateProps) {
  const { layer, error, retry, userId, path, isContentVisible } = useOnboardingGate();

  // The cleanup withdraws the last report before a new one is made. When a visible user A gives
  // way to a visible user B, the parent hears (A, false) and then (B, true). Unmounting also ends
  // with false, so no user stays marked as visible.
  useLayoutEffect(() => {
    onContentVisibilityChange?.(userId, isContentVisible);
    return () => onContentVisibilityChange?.(userId, false);
  }, [onContentVisibilityChange, userId, isContentVisible]);

  if (layer === 'error') return <LoadFailedLayer error={error} onRetry={retry} />;
  if (layer === 'busy') {
    return <BusyLayer isTransparent={isAuthEntryPath(path) || path === '/onboarding-interest'} />;
  }
  // Reached just when neither layer is up, so the profile prompt can't appear on top of a failure
  // or a busy state.
  return <ProfileCompletionCoordinator />;
}

function LoadFailedLayer({ error, onRetry }: { error: unknown; onRetry: () => void }) {
  useCoversPages();
  const { t } = useTranslation('common');
  // An error that can't be parsed, or that has another code, gets the network text.
  const isServerDown = parseOnboardingBusinessError(error)?.code === 'ONBOARDING_SERVICE_UNAVAILABLE';
  return (
    <View style={[styles.layer, styles.failed]} testID="onboarding-state-error">
      <Text className="text-center text-[#494949]" variant="callout">
        {t(isServerDown ? 'unhandledApiError.server' : 'unhandledApiError.network')}
      </Text>
      <GradientActionButton
        analytics="onboarding.state.retry"
        label={t('embeddedBrowser.actions.retry')}
        onPress={() => onRetry()}
        style={styles.retry}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 100 },
  failed: {
    backgroundColor: PALETTE.page,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 32,
    gap: 24,
  },
  retry: { minWidth: 180 },
});
