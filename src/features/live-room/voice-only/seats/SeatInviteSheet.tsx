/*
 * Lists the people a host can ask to a seat, in a bottom sheet, and lets the host invite them or
 * take an invitation back. The list is merged from those already invited, the audience of the room
 * and those who are seated, without the owner. Each row then looks its person up in the shared
 * seats object to choose between a note that they are on the mic, a cancel button and an invite
 * button. Presses go to the host actions of that same object, and no row keeps a state of its own
 * about the invitation.
 */
import { useMemo } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useCountdown } from '@/core/time/countdown';
import { useLiveAudienceState } from '@/features/live-kit/audience/audience-state';
import { useLiveDisplayUserIds } from '@/features/live-kit/display-names';
import { PanelButton } from '@/features/live-kit/panels/PanelButton';
import { PanelTitle } from '@/features/live-kit/panels/PanelTitle';
import { PersonRow } from '@/features/live-kit/panels/PersonRow';
import type { LiveUser } from '@/features/live-kit/session/live-user';
import { useTranslation } from '@/i18n';
import { PeopleList } from '@/ui/lists/PeopleList';
import { DARK_SHEET } from '@/ui/look/sheet-colors';
import { BottomSheet } from '@/ui/overlays/BottomSheet';
import { Glyph } from '@/ui/pictures/Glyph';
import { refresh } from '@/ui/pictures/glyphs/refresh';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import type { VoiceSeats } from './use-voice-seats';

/**
 * The most the sheet's content takes; a low window gives it less.
 */
const HEIGHT = 537;

interface SeatInviteSheetProps {
  visible: boolean;
  liveID: string;
  /**
   * Source of the slots, invitees and reservations as well as of the host's actions, so the list
   * and its buttons work on the same state.
   */
  seats: VoiceSeats;
  /** -1 for whichever is free. */
  seatIndex: number;
  ownerID: string | undefined;
  onClose: () => void;
  onShowPerson: (person: LiveUser) => void;
}

/** Whom a host can ask to a seat. */
export function SeatInviteSheet({ visible, onClose, ...list }: SeatInviteSheetProps) {
  // The lower of the two heights wins: a window of 800 allows 656, so 537 holds, while one of 600
  // gives 492. The limits meet at a window of about 655.
  const { height } = useWindowDimensions();
  return (
    <BottomSheet onDark visible={visible} onClose={onClose}>
      <View style={[styles.page, { height: Math.min(HEIGHT, height * 0.82) }]}>
        <Candidates {...list} />
      </View>
    </BottomSheet>
  );
}

/**
 * Builds the list and its title. It reads the audience by liveID and takes everything else about
 * seats from the seats object.
 */
function Candidates({
  liveID,
  seats,
  seatIndex,
  ownerID,
  onShowPerson,
}: Omit<SeatInviteSheetProps, 'visible' | 'onClose'>) {
  const { t } = useTranslation('liveKit');
  const { audienceList, audienceCount } = useLiveAudienceState(liveID);
  const { slots, invitees, host, isBusy } = seats;
  // Memoised on its four sources, so that the list and the IDs derived from it keep their identity
  // while none of these changes.
  const people = useMemo(() => {
    // An empty slot has a null user, which becomes an empty array and so vanishes in the
    // flattening.
    const seated = slots.flatMap(({ user }) => user ?? []);
    // Each where they come first, as they are known last.
    const known = new Map([...invitees, ...audienceList, ...seated].map((person) => [person.userID, person]));
    // Done after the merge, so that the owner goes whichever of the three lists they came in by.
    known.delete(ownerID ?? '');
    return [...known.values()];
  }, [invitees, audienceList, slots, ownerID]);
  // The display IDs serve the search: they are given to the list as a third name beside nickname
  // and user name.
  const displayIds = useLiveDisplayUserIds(useMemo(() => people.map(({ userID }) => userID), [people]));
  // Index 0 is a real seat, hence the comparison and not a test for truth. The title counts from
  // 1, so index 2 reads as seat 3, while the invitation gets the index unchanged, -1 included.
  const hasSeat = seatIndex >= 0;
  return (
    <>
      <PanelTitle
        note={t('voiceRoom.listenersInRoom', { count: audienceCount })}
        action={
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={t('voiceRoom.refreshAudience')}
            analytics="voice_live.invite.refresh"
            disabled={isBusy}
            hitSlop={12}
            onPress={() => void host.refreshAudience()}
          >
            <Glyph of={refresh} size={22} color={DARK_SHEET.accent} />
          </Pressable>
        }
      >
        {hasSeat ? t('voiceRoom.inviteToSeatNumber', { number: seatIndex + 1 }) : t('voiceRoom.inviteToSeat')}
      </PanelTitle>
      <View style={styles.people}>
        <PeopleList
          people={people}
          keyOf={({ userID }) => userID}
          namesOf={({ userID, nickname, userName }) => [nickname, userName, displayIds[userID]]}
          error={null}
          onRetry={() => void host.refreshAudience()}
          renderPerson={(person) => (
            <Candidate seats={seats} person={person} seatIndex={seatIndex} onShowPerson={onShowPerson} />
          )}
          texts={{
            searchPlaceholder: t('voiceRoom.searchListeners'),
            searchLabel: t('voiceRoom.searchListeners'),
            clearSearch: t('voiceRoom.clearSearch'),
            empty: t('voiceRoom.noAudienceToInvite'),
            noResults: t('voiceRoom.noMatchingListeners'),
          }}
          clearAnalytics="voice_live.invite.clear_search"
          testID="voice-invite"
        />
      </View>
    </>
  );
}

interface CandidateProps extends Pick<SeatInviteSheetProps, 'onShowPerson'> {
  seats: VoiceSeats;
  person: LiveUser;
  seatIndex: number;
}

/**
 * One row. Being seated is tested first, so somebody who has taken a seat shows as on the mic even
 * if an invitation for them is still listed.
 */
function Candidate({ seats, person, seatIndex, onShowPerson }: CandidateProps) {
  const { t } = useTranslation('liveKit');
  const { slots, invitees, reservations, host, isBusy } = seats;
  const { userID, nickname, userName, avatarURL } = person;
  // Takes null too, because the user of an empty slot is null; that never matches.
  const isOf = (one: { userID: string } | null) => one?.userID === userID;
  const reservation = reservations.find(isOf);
  // Without a reservation there is no end to count to, and the hook still has to be called on
  // every render.
  const seconds = useCountdown(reservation?.until);
  // Either source is enough. An invitee without a reservation can still be cancelled; once no
  // seconds are left, the button says invited without a countdown.
  const isInvited = reservation !== undefined || invitees.some(isOf);

  return (
    <PersonRow
      userID={userID}
      name={nickname || userName}
      avatarURL={avatarURL}
      analytics="voice_live.invite.view_profile"
      onPress={() => onShowPerson(person)}
    >
      {slots.some(({ user }) => isOf(user)) ? (
        <Text variant="footnote" weight="medium" style={styles.onMic}>
          {t('voiceRoom.onMic')}
        </Text>
      ) : isInvited ? (
        <PanelButton
          label={seconds > 0 ? t('voiceRoom.invitationCountdown', { seconds }) : t('voiceRoom.invited')}
          accessibilityLabel={t('voiceRoom.cancelInvitation')}
          analytics="voice_live.invite.cancel"
          tapGroup={userID}
          disabled={isBusy}
          onPress={() => void host.cancelInvitation(person)}
        />
      ) : (
        <PanelButton
          label={t('voiceRoom.invite')}
          isMain
          analytics="voice_live.invite.send"
          tapGroup={userID}
          disabled={isBusy}
          onPress={() => void host.invite(person, seatIndex)}
        />
      )}
    </PersonRow>
  );
}

const styles = StyleSheet.create({
  page: { flexShrink: 1 },
  people: { flex: 1, paddingHorizontal: 20 },
  onMic: { color: DARK_SHEET.accent },
});
