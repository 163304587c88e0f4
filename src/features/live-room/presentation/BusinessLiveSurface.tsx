import { type ReactNode, useMemo } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { Picture } from '@/platform/picture';
import { OverlayBackButtonAnchor } from '@/ui/buttons/OverlayBackButtonAnchor';
import { PALETTE } from '@/ui/look/colors';
import { ROOM_COLORS } from '@/ui/look/room-look';
import { commonImages } from '@/ui/pictures/images/common-images';
import { Pressable } from '@/ui/press/Pressable';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { Text } from '@/ui/text/Text';
import { findListedRoom } from '../entry/lists/find-listed-room';
import { VoiceBackground } from '../voice-only/VoiceBackground';
import { goToParty } from './go-to-party';
import { HostToCome } from './HostToCome';

interface BusinessLiveSurfaceProps {
  /** Stands behind the message. */
  children?: ReactNode;
  /** The room that is being entered. Whoever comes from a list sees it from the first moment. */
  roomId?: string;
  message?: string;
  loading?: boolean;
  /** Not offered while something is still loading. Where nothing can be tried again, the way back is offered. */
  onRetry?: () => void;
  retryLabel?: string;
  onExit?: () => void;
}

/** Fills the screen while a live room is coming, going, or can't be had. */
export function BusinessLiveSurface(props: BusinessLiveSurfaceProps) {
  const { children, roomId, message, loading = true, onRetry, retryLabel, onExit = goToParty } = props;
  const { t } = useTranslation('tencentLive');
  const room = useMemo(() => (roomId ? findListedRoom(roomId) : undefined), [roomId]);
  return (
    <View style={styles.page} testID="business-live-surface">
      <StatusBar barStyle="light-content" />
      <VoiceBackground />
      {children}
      <View style={styles.feedback}>
        {!loading && !room && (
          <Picture source={commonImages.emptyNoResults} fit="contain" style={styles.hare} />
        )}
        {room && <HostToCome room={room} />}
        {loading && <ActivityIndicator color={PALETTE.white} />}
        <Text variant="callout" style={styles.message}>
          {message ?? t('business.entering')}
        </Text>
        {!loading && (
          <Pressable
            accessibilityRole="button"
            analytics={onRetry ? 'tencent_live.surface.retry' : 'tencent_live.surface.leave'}
            onPress={onRetry ?? onExit}
            style={styles.retry}
          >
            <Text variant="callout" weight="semiBold" style={styles.message}>
              {onRetry ? (retryLabel ?? t('retry')) : t('back')}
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

const styles = StyleSheet.create({
  // Without a colour of its own: until its background is drawn, the same one behind it is seen.
  page: StyleSheet.absoluteFill,
  feedback: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    marginHorizontal: 24,
    pointerEvents: 'box-none',
  },
  hare: { width: 150, height: 150 },
  message: { color: PALETTE.white, textAlign: 'center' },
  back: { borderColor: ROOM_COLORS.edge, backgroundColor: ROOM_COLORS.deepGlass },
  retry: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 24,
    borderRadius: 22,
    borderWidth: 1,
    borderColor: 'rgba(255, 255, 255, 0.4)',
  },
});
