/*
 * Draws the sheet in which a host picks somebody from the audience for one seat. A list made for
 * the room loads people, polls and ticks while the sheet is visible, and its store feeds both the
 * rows and the parent. For each row, readInviteState turns the person and the current time into a
 * pill or a button. A press on the button goes through invite to list.send, whose outcome ends in
 * a toast. Whenever people, time or seat change, the sheet also reports who is expected on the
 * seat.
 */
import type { VoiceRoomManagementInviteListItem } from '@orlavo/shared-types/voice-room-management';
import { useEffect, useEffectEvent, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'zustand';
import { systemClock } from '@/core/time/clock';
import { VoiceRoomAvatar } from '@/features/rooms/public/avatar';
import { appI18n, useTranslation } from '@/i18n';
import { showErrorToast, showInfoToast, showSuccessToast } from '@/store/toast.store';
import { PALETTE } from '@/ui/look/colors';
import { DARK_SHEET } from '@/ui/look/sheet-colors';
import { Glyph } from '@/ui/pictures/Glyph';
import { hourglassOutline } from '@/ui/pictures/glyphs/hourglass-outline';
import { lockClosed } from '@/ui/pictures/glyphs/lock-closed';
import { mic } from '@/ui/pictures/glyphs/mic';
import { shareSocialOutline } from '@/ui/pictures/glyphs/share-social-outline';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import type { LocalSeatReservation } from '../seats/seat-items';
import { getVoiceRoomManagementInvites, inviteVoiceRoomAudience } from '../server/management';
import { createInviteList, findReservation, readInviteState } from './create-invite-list';
import { resolveVoiceRoomManagementErrorFeedback } from './error-feedback';
import { PeopleSheet } from './PeopleSheet';

interface VoiceRoomManagementInviteSheetProps {
  visible: boolean;
  roomId: string | null;
  /** The seat to which people are asked. */
  seatIndex: number | null;
  onClose: () => void;
  onCopyLink: () => void;
  /**
   * Without it the avatars are still drawn, but can't be pressed.
   */
  onUserPress?: (item: VoiceRoomManagementInviteListItem) => void;
  /** Who is expected on the seat just now. */
  onReservationChange?: (reservation: LocalSeatReservation | null) => void;
}

/**
 * Ties the list to one room, so that its callers pass only a person and a seat. The decline text
 * comes from appI18n because this runs outside a component, where the translation hook can't be
 * used.
 */
const createRoomInviteList = (roomId: string) =>
  createInviteList({
    clock: systemClock,
    load: async () => (await getVoiceRoomManagementInvites(roomId)).items,
    invite: (userId, seatIndex) => inviteVoiceRoomAudience(roomId, userId, seatIndex),
    onDeclined: (name) => showInfoToast(appI18n.t('party:voiceRoom.toast.inviteDeclined', { name })),
  });

/** Lets a host ask people from the audience to a seat. */
export function VoiceRoomManagementInviteSheet({
  visible,
  roomId,
  seatIndex,
  onClose,
  onCopyLink,
  onUserPress,
  onReservationChange,
}: VoiceRoomManagementInviteSheetProps) {
  const { t } = useTranslation('party');
  // Another room gets a fresh list, so people, deadlines and a pending send never carry over from
  // the last one. Without a room a list is still made, since a hook can't be skipped, but the
  // effect below doesn't open it.
  const list = useMemo(() => createRoomInviteList(roomId ?? ''), [roomId]);
  // This subscribes to the whole store, so the sheet renders again on each one-second tick; that
  // is what makes the countdowns move.
  const { items, error, sendingUserId, now } = useStore(list.store);
  // What open returns is its own stop function, and React runs it as the cleanup. Hiding the
  // sheet, changing the room or unmounting therefore ends both the polling and the tick.
  useEffect(() => (visible && roomId ? list.open() : undefined), [visible, roomId, list]);

  // As an effect event it sees the latest props without being triggered by them: a parent that
  // passes a new callback on each render doesn't cause another report.
  const report = useEffectEvent(() => {
    // A hidden sheet reports nothing at all, not even null, so closing it doesn't by itself
    // withdraw the last reservation.
    if (!visible || seatIndex === null) return;
    const expected = findReservation(list.store.getState(), seatIndex);
    // The empty object lets the destructuring work when nobody holds the seat; both values are
    // then undefined and null is reported.
    const { inviteId, reservationExpiresAt: expiresAt } = expected?.invite ?? {};
    // Because the effect also depends on now, this runs on every tick with a new object. The first
    // tick that finds no time left on the hold reports null, even if the server has sent nothing
    // new.
    onReservationChange?.(
      expected && inviteId && expiresAt
        ? {
            inviteId,
            seatIndex,
            targetUserId: expected.userId,
            displayName: expected.displayName,
            avatarUrl: expected.avatarUrl,
            expiresAt,
          }
        : null,
    );
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: a reservation also ends by itself
  useEffect(report, [items, now, seatIndex, visible]);

  // Failures end here as toasts and aren't thrown on, which is why the row can call it without
  // waiting for it.
  async function invite({ userId }: VoiceRoomManagementInviteListItem) {
    if (seatIndex === null) return showErrorToast(t('voiceRoom.errors.inviteNoAvailableSeat'));
    try {
      // False means that another invitation was still on its way and nothing was sent, so there is
      // no success toast. A refusal by the server arrives as a rejection instead.
      if (await list.send(userId, seatIndex))
        showSuccessToast(t('voiceRoom.managementInviteList.toast.sent'));
    } catch (failure) {
      // The context selects the texts for sending; the same error code can read differently when
      // an invitation is accepted.
      const { key, values } = resolveVoiceRoomManagementErrorFeedback(failure, 'invite-send');
      showErrorToast(t(key, { ...values }));
    }
  }

  // One send disables the invite button in every row, because disabled asks whether anybody is
  // being invited, while isSending compares ids and changes the label in that person's row only.
  // Retry uses the same refresh as the polling, so its answer obeys the same rule about late
  // results.
  return (
    <PeopleSheet
      visible={visible}
      onClose={onClose}
      people={items}
      error={error}
      onRetry={list.refresh}
      texts={{
        title: t('voiceRoom.managementInviteList.title', {
          seatIndex: seatIndex === null ? '' : String(seatIndex),
        }),
        loadFailed: t('voiceRoom.managementInviteList.errors.loadFailed'),
        searchPlaceholder: t('voiceRoom.managementInviteList.searchPlaceholder'),
        searchLabel: t('voiceRoom.managementInviteList.searchA11y'),
        empty: t('voiceRoom.managementInviteList.empty'),
        noResults: t('voiceRoom.managementInviteList.noResults'),
      }}
      action={
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={t('voiceRoom.managementInviteList.copyLinkA11y')}
          analytics="party.voice_room.copy_invite_link"
          hitSlop={10}
          onPress={onCopyLink}
          style={styles.share}
        >
          <Glyph of={shareSocialOutline} size={22} color={DARK_SHEET.accent} />
        </Pressable>
      }
      renderPerson={(person) => (
        <View style={styles.row} testID={`voice-room-invitee-${person.userId}`}>
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={person.displayName}
            analytics={{
              name: 'party.voice_room.invite_list.open_user_profile',
              params: { user_id: person.userId },
            }}
            disabled={!onUserPress}
            hitSlop={4}
            onPress={() => onUserPress?.(person)}
          >
            <VoiceRoomAvatar avatarUrl={person.avatarUrl} size={40} />
          </Pressable>
          <Text variant="callout" weight="medium" numberOfLines={1} style={styles.name}>
            {person.displayName}
          </Text>
          <InviteControl
            person={person}
            now={now}
            isSending={sendingUserId === person.userId}
            disabled={sendingUserId !== null}
            onInvite={() => void invite(person)}
          />
        </View>
      )}
      testID="voice-room-management-invite-sheet"
    />
  );
}

interface InviteControlProps {
  person: VoiceRoomManagementInviteListItem;
  /**
   * Comes from the list's store and not from the device's clock, so that it fits the times by
   * which the list judges invitations.
   */
  now: number;
  isSending: boolean;
  /**
   * True during a send to anybody, not just to this person.
   */
  disabled: boolean;
  onInvite: () => void;
}

/**
 * Shows one control per state. The early returns deal with banned, on-mic and free, which leaves
 * invited and cooling for the last part.
 */
function InviteControl({ person, now, isSending, disabled, onInvite }: InviteControlProps) {
  const { t } = useTranslation('party');
  // A ban outranks being on the mic, and both outrank a countdown: somebody banned with 20 seconds
  // of cooldown left shows the ban and zero seconds.
  const { state, seconds } = readInviteState(person, now);
  if (state === 'banned')
    return <StatePill icon={lockClosed} label={t('voiceRoom.managementInviteList.status.micBanned')} />;
  if (state === 'on-mic')
    return <StatePill icon={mic} label={t('voiceRoom.managementInviteList.status.onMic')} />;
  // Free depends on the cooldown alone. Somebody who declines early stays behind the countdown
  // until its seconds reach zero.
  if (state === 'free')
    return (
      <Pressable
        accessibilityRole="button"
        analytics="party.voice_room.invite_audience"
        tapGroup={person.userId}
        disabled={disabled}
        hitSlop={6}
        onPress={onInvite}
        style={[styles.pill, styles.invite, disabled && styles.disabled]}
        testID={`voice-room-invite-${person.userId}`}
      >
        <Text variant="footnote" weight="medium" style={styles.inviteLabel}>
          {t(`voiceRoom.managementInviteList.actions.${isSending ? 'sending' : 'invite'}`)}
        </Text>
      </Pressable>
    );
  // Both remaining states show the same pill with the cooldown's seconds, and only this toast
  // tells them apart. With a hold of 10 seconds and a cooldown of 30, a press after 5 seconds says
  // the invitation is active, while one after 12 says to wait 18 seconds.
  const explain = () =>
    showErrorToast(
      state === 'invited'
        ? t('voiceRoom.errors.inviteActive')
        : t('voiceRoom.errors.inviteCooldown', { seconds: String(seconds) }),
    );
  // Unlike the banned and on-mic pills this one can be pressed, since its label doesn't say why
  // the person can't be asked again.
  return (
    <Pressable
      accessibilityRole="button"
      analytics="party.voice_room.explain_invite_state"
      tapGroup={person.userId}
      hitSlop={6}
      onPress={explain}
    >
      <StatePill
        icon={hourglassOutline}
        label={t('voiceRoom.managementInviteList.status.invited', { seconds: String(seconds) })}
      />
    </Pressable>
  );
}

/**
 * Display only; a caller that needs a press wraps it, as the countdown does. A long label shrinks
 * and is cut to one line, so the icon keeps its size.
 */
const StatePill = ({ icon, label }: { icon: typeof mic; label: string }) => (
  <View style={styles.pill}>
    <Glyph of={icon} size={14} color={DARK_SHEET.soft} />
    <Text variant="footnote" weight="medium" numberOfLines={1} style={styles.pillLabel}>
      {label}
    </Text>
  </View>
);

/**
 * Order matters where styles are combined: invite follows pill to replace its background, and
 * disabled comes last to fade the result.
 */
const styles = StyleSheet.create({
  share: { position: 'absolute', right: 0 },
  row: { minHeight: 56, flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { flex: 1, color: DARK_SHEET.text },
  pill: {
    minHeight: 32,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 12,
    borderRadius: 16,
    backgroundColor: DARK_SHEET.raised,
  },
  pillLabel: { flexShrink: 1, color: DARK_SHEET.soft },
  invite: { backgroundColor: PALETTE.brand },
  inviteLabel: { color: PALETTE.white },
  disabled: { opacity: 0.6 },
});
