/*
 * Shows the waiting and failure states of a live room: one message, with a spinner while loading
 * or a retry button afterwards, and a way back in both cases. The children are drawn first, the
 * feedback over them and the back button last, so that it stays on top. With no props at all it is
 * the "entering" state.
 */
import type { ReactNode } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { OverlayBackButtonAnchor } from '@/ui/buttons/OverlayBackButtonAnchor';
import { PALETTE } from '@/ui/look/colors';
import { ROOM_COLORS } from '@/ui/look/room-look';
import { Pressable } from '@/ui/press/Pressable';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { Text } from '@/ui/text/Text';
import { goToParty } from './go-to-party';

interface BusinessLiveSurfaceProps {
  /** Stands behind the message. */
  children?: ReactNode;
  /**
   * Only a missing message falls back to the "entering" text. An empty string stays empty.
   */
  message?: string;
  /**
   * True unless given, so a failure must pass false or its retry button stays hidden.
   */
  loading?: boolean;
  /** Not offered while something is still loading. */
  onRetry?: () => void;
  retryLabel?: string;
  /**
   * Without it the back button leads to the party tab.
   */
  onExit?: () => void;
}

/** Fills the screen while a live room is coming, going, or can't be had. */
export function BusinessLiveSurface(props: BusinessLiveSurfaceProps) {
  const { children, message, loading = true, onRetry, retryLabel, onExit = goToParty } = props;
  const { t } = useTranslation('tencentLive');
  return (
    <View style={styles.page} testID="business-live-surface">
      <StatusBar barStyle="light-content" />
      {children}
      <View style={styles.feedback}>
        {loading && <ActivityIndicator color={PALETTE.white} />}
        <Text variant="callout" style={styles.message}>
          {message ?? t('business.entering')}
        </Text>
        {!loading && onRetry && (
          <Pressable
            accessibilityRole="button"
            analytics="tencent_live.surface.retry"
            onPress={onRetry}
            style={styles.retry}
          >
            <Text variant="callout" weight="semiBold" style={styles.message}>
              {retryLabel ?? t('retry')}
            </Text>
          </Pressable>
        )}
      </View>
      <OverlayBackButtonAnchor
        accessibilityLabel={t('back')}
        buttonStyle={styles.back}
        iconColor={PALETTE.white}
        onBackPress={onExit}
        testID="business-live-surface-back"
      />
    </View>
  );
}

/**
 * "box-none" lets touches beside the message and the button reach the children behind. The retry
 * button's radius of 22 is half its minimum height of 44, which makes its ends fully round.
 */
const styles = StyleSheet.create({
  page: { ...StyleSheet.absoluteFill, backgroundColor: ROOM_COLORS.night },
  feedback: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    marginHorizontal: 24,
    pointerEvents: 'box-none',
  },
  message: { color: PALETTE.white, textAlign: 'center' },
  back: { borderColor: 'transparent', backgroundColor: 'rgba(255, 255, 255, 0.16)' },
  retry: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 24,
    borderRadius: 22,
    borderWidth: 1,
    borderColor: 'rgba(255, 255, 255, 0.4)',
  },
});
