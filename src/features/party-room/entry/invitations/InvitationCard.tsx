/*
 * Draws an invitation as a card over the app, with the host's picture, a sentence naming the room,
 * and buttons. It keeps no state: visibility and data come in as props, and each press goes
 * straight to a callback. Whether the invitation is for a seat or for the room as such decides
 * colours, surface and wording together, so the texts stay readable on their background.
 */
import { StyleSheet, View } from 'react-native';
import { isolateText } from '@/core/text/isolate-text';
import { VoiceRoomAvatar } from '@/features/rooms/public/avatar';
import { useTranslation } from '@/i18n';
import { Gradient } from '@/platform/gradient';
import { GradientActionButton } from '@/ui/buttons/GradientActionButton';
import { PALETTE } from '@/ui/look/colors';
import { ROOM_SHEET } from '@/ui/look/room-look';
import { DARK_SHEET, LIGHT_SHEET } from '@/ui/look/sheet-colors';
import { ModalLayer } from '@/ui/overlays/Portal';
import { Glyph } from '@/ui/pictures/Glyph';
import { close } from '@/ui/pictures/glyphs/close';
import { type AnalyticsId, Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';

interface InvitationCardProps {
  visible: boolean;
  hostName?: string | null;
  hostAvatarUrl?: string | null;
  roomTitle?: string;
  /**
   * Also picks the translation keys: copy and accept for a seat, joinCopy and join otherwise.
   */
  isForSeat: boolean;
  onAccept: () => void;
  acceptAnalytics: AnalyticsId;
  /** The cross. */
  onDismiss: () => void;
  dismissAnalytics?: AnalyticsId;
  /** Where a slip must not lose the invitation, the backdrop leaves it open. */
  staysOpen?: boolean;
  /**
   * Adds a second button below the accept button. Without it, the cross and, unless staysOpen is
   * set, the backdrop are the ways to turn the card down.
   */
  decline?: { label: string; accessibilityLabel: string; analytics: AnalyticsId; onPress: () => void };
}

/**
 * Shared by the picture and the card's padding, so that half of the picture stands out above the
 * card whatever the size.
 */
const AVATAR_SIZE = 60;

export function InvitationCard({
  visible,
  hostName,
  hostAvatarUrl,
  roomTitle: givenTitle,
  isForSeat,
  onAccept,
  acceptAnalytics,
  onDismiss,
  dismissAnalytics,
  staysOpen = false,
  decline,
}: InvitationCardProps) {
  const { t } = useTranslation('party');
  // A seat is offered in the room itself, which is dark.
  const { text, soft, accent } = isForSeat ? DARK_SHEET : LIGHT_SHEET;
  // A title of nothing but spaces falls back to the default, because the trimmed text is then
  // empty. It is isolated before it goes into the sentence, so the very same string can be found
  // there again.
  const roomTitle = isolateText(givenTitle?.trim() || t('voiceRoom.inviteSheet.defaultRoomTitle'));
  const copy = t(`voiceRoom.inviteSheet.${isForSeat ? 'copy' : 'joinCopy'}`, { roomTitle });
  // Splits the translated sentence around the title, so that the title can be accented wherever a
  // language puts it. Leaving the isolation aside, 'Join Jazz now' with 'Jazz' gives 5: 'Join '
  // before it and, from 5 + 4 = 9, ' now' after it. Each translation must therefore contain the
  // title unchanged.
  const titleAt = copy.indexOf(roomTitle);
  // Shared by the cross and the pressable backdrop, so both are announced, counted and handled
  // alike.
  const dismissal = {
    accessibilityRole: 'button',
    accessibilityLabel: t('voiceRoom.a11y.dismissInvite'),
    analytics: dismissAnalytics,
    onPress: onDismiss,
  } as const;

  // staysOpen only takes the press away from the backdrop. A close request of the layer still
  // dismisses the invitation.
  return (
    <ModalLayer visible={visible} onRequestClose={onDismiss}>
      <View style={styles.layer}>
        {staysOpen ? (
          <View style={styles.backdrop} />
        ) : (
          <Pressable
            {...dismissal}
            activeOpacity={1}
            style={styles.backdrop}
            testID="party-invite-backdrop"
          />
        )}
        <View style={styles.card} testID="party-invite-card">
          <Gradient
            colors={isForSeat ? ROOM_SHEET : [PALETTE.white, PALETTE.brandTint]}
            start={{ x: 0, y: 0 }}
            end={{ x: 1, y: 1 }}
            style={[styles.surface, isForSeat && styles.rim]}
          />
          <VoiceRoomAvatar avatarUrl={hostAvatarUrl} size={AVATAR_SIZE} style={styles.avatar} />
          <Pressable {...dismissal} hitSlop={6} style={styles.close}>
            <Glyph of={close} size={20} color={soft} />
          </Pressable>
          <Text variant="heading" weight="semiBold" numberOfLines={1} style={[styles.name, { color: text }]}>
            {hostName?.trim()}
          </Text>
          <Text variant="subhead" style={[styles.copy, { color: soft }]}>
            {copy.slice(0, titleAt)}
            <Text variant="subhead" weight="semiBold" style={{ color: accent }}>
              {roomTitle}
            </Text>
            {copy.slice(titleAt + roomTitle.length)}
          </Text>
          <GradientActionButton
            label={t(`voiceRoom.inviteSheet.${isForSeat ? 'accept' : 'join'}`)}
            accessibilityLabel={t('voiceRoom.a11y.acceptInvite')}
            analytics={acceptAnalytics}
            onPress={onAccept}
            style={styles.accept}
          />
          {decline && (
            <Pressable
              accessibilityRole="button"
              accessibilityLabel={decline.accessibilityLabel}
              analytics={decline.analytics}
              onPress={decline.onPress}
              style={styles.decline}
            >
              <Text variant="subhead" weight="medium" style={{ color: soft }}>
                {decline.label}
              </Text>
            </Pressable>
          )}
        </View>
      </View>
    </ModalLayer>
  );
}

/**
 * With a picture of 60, the card's top padding is 60 / 2 + 12 = 42: the picture reaches 30 into
 * the card, and 12 stay free below it. The automatic margin pushes the accept button down when the
 * minimum height leaves room. The decline button's margin of -12 takes back part of the bottom
 * padding of 20, leaving 8 below its tall touch area.
 */
const styles = StyleSheet.create({
  layer: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.64)' },
  card: {
    width: 300,
    minHeight: 196,
    alignItems: 'center',
    paddingTop: AVATAR_SIZE / 2 + 12,
    paddingHorizontal: 20,
    paddingBottom: 20,
  },
  surface: { ...StyleSheet.absoluteFill, borderRadius: 20 },
  rim: { borderWidth: 1, borderColor: DARK_SHEET.hairline },
  avatar: { position: 'absolute', top: -AVATAR_SIZE / 2, borderWidth: 2, borderColor: PALETTE.brandBright },
  close: {
    position: 'absolute',
    top: 6,
    right: 6,
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
  },
  name: { maxWidth: '100%' },
  copy: { marginTop: 8, marginBottom: 20, textAlign: 'center' },
  accept: { width: '100%', marginTop: 'auto' },
  decline: { minHeight: 44, alignItems: 'center', justifyContent: 'center', marginBottom: -12 },
});
