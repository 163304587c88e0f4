/*
 * Gives the host one sheet with two tabs: the seats of the room, and the people who ask for one.
 * Both are drawn from the same seats object, so an answer to a request shows up through that
 * object and not through a state kept here. Answers go straight to its host actions, whereas
 * managing a seat, inviting and opening a profile are handed to the caller through callbacks. The
 * only state of the sheet is which tab is open.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PanelButton } from '@/features/live-kit/panels/PanelButton';
import { PanelScroll } from '@/features/live-kit/panels/PanelScroll';
import { PanelTitle } from '@/features/live-kit/panels/PanelTitle';
import { PersonRow } from '@/features/live-kit/panels/PersonRow';
import type { LiveUser } from '@/features/live-kit/session/live-user';
import { useTranslation } from '@/i18n';
import { DARK_SHEET } from '@/ui/look/sheet-colors';
import { BottomSheet } from '@/ui/overlays/BottomSheet';
import { CurvedUnderlineTabs } from '@/ui/page/CurvedUnderlineTabs';
import { Glyph } from '@/ui/pictures/Glyph';
import { add } from '@/ui/pictures/glyphs/add';
import { lockClosed } from '@/ui/pictures/glyphs/lock-closed';
import { Empty } from '@/ui/states/Empty';
import { Text } from '@/ui/text/Text';
import type { SeatSlot } from './seat-slots';
import type { VoiceSeats } from './use-voice-seats';
import { SHOWN_SEATS } from './VoiceSeatGrid';

interface SeatManagerProps {
  visible: boolean;
  /**
   * While its isBusy is set, the manage, reject and accept buttons of every row are disabled, so a
   * second action on a seat or request can't be started from here. Inviting, tabs and profiles
   * stay open.
   */
  seats: VoiceSeats;
  onClose: () => void;
  /**
   * Gets the whole slot, taken, empty or locked. The sheet only reports the choice; it neither
   * changes the seat nor closes itself.
   */
  onPick: (slot: SeatSlot) => void;
  /** To whichever seat is free. */
  onInvite: () => void;
  /**
   * Reached from a taken seat as well as from a request.
   */
  onShowPerson: (person: LiveUser) => void;
}

/** All seats of the host's room, and who asks for one. */
export function SeatManager({ visible, seats, onClose, onPick, onInvite, onShowPerson }: SeatManagerProps) {
  const { t } = useTranslation('liveKit');
  // Lives beside the sheet and not inside it, so hiding the sheet through visible does not reset
  // the tab as long as this component stays mounted.
  const [tab, setTab] = useState<'seats' | 'requests'>('seats');
  // The own row is found by comparing slot with ownSlot as objects, not by index. This holds only
  // while ownSlot is the very object in slots; a copy would give the host a manage button on their
  // own seat.
  const { slots, applicants, ownSlot, isBusy, host } = seats;
  // Stands in the title, so it is there on both tabs. With no requests the second tab offers the
  // same callback once more in its empty state.
  const invite = (
    <PanelButton label={t('voiceRoom.invite')} analytics="voice_live.manager.invite" onPress={onInvite} />
  );
  return (
    <BottomSheet onDark visible={visible} onClose={onClose}>
      <PanelTitle action={invite}>{t('voiceRoom.seatManagement')}</PanelTitle>
      <CurvedUnderlineTabs
        items={[
          { value: 'seats', label: t('voiceRoom.seatList') },
          {
            value: 'requests',
            label: `${t('voiceRoom.applications')} (${applicants.length})`,
            testID: 'voice-seat-requests',
          },
        ]}
        activeValue={tab}
        onValueChange={setTab}
        analytics="voice_live.manager.tab"
        underlineColor={DARK_SHEET.accent}
        activeTextStyle={styles.activeTab}
        inactiveTextStyle={styles.tab}
        contentContainerStyle={styles.tabs}
      />
      <PanelScroll>
        {tab === 'seats' &&
          slots
            .slice(0, SHOWN_SEATS)
            .map((slot) => (
              <SeatRow
                key={slot.index}
                slot={slot}
                isOwn={slot === ownSlot}
                disabled={isBusy}
                onPick={() => onPick(slot)}
                onShowPerson={onShowPerson}
              />
            ))}
        {tab === 'requests' && applicants.length === 0 && (
          <Empty
            compact
            title={t('voiceRoom.noApplications')}
            action={{
              label: t('voiceRoom.inviteToSeat'),
              analytics: 'voice_live.manager.invite_audience',
              onPress: onInvite,
            }}
          />
        )}
        {tab === 'requests' &&
          applicants.map((applicant) => (
            <PersonRow
              key={applicant.userID}
              userID={applicant.userID}
              name={applicant.nickname || applicant.userName}
              avatarURL={applicant.avatarURL}
              analytics="voice_live.manager.view_profile"
              onPress={() => onShowPerson(applicant)}
            >
              <PanelButton
                label={t('coGuest.reject')}
                analytics="voice_live.manager.reject"
                disabled={isBusy}
                onPress={() => void host.answer(applicant, false)}
              />
              <PanelButton
                label={t('coGuest.accept')}
                isMain
                analytics="voice_live.manager.accept"
                disabled={isBusy}
                onPress={() => void host.answer(applicant, true)}
              />
            </PersonRow>
          ))}
      </PanelScroll>
    </BottomSheet>
  );
}

/**
 * The row gets its slot and plain flags instead of the whole seats object; SeatManager has already
 * bound onPick to this slot.
 */
interface SeatRowProps extends Pick<SeatManagerProps, 'onShowPerson'> {
  slot: SeatSlot;
  isOwn: boolean;
  disabled: boolean;
  onPick: () => void;
}

/**
 * Draws a person when the seat has one, and otherwise a disc with a lock or a plus. The user is
 * tested first, so a seat that is both taken and locked shows its person and no lock.
 */
function SeatRow({ slot: { index, user, isLocked }, isOwn, disabled, onPick, onShowPerson }: SeatRowProps) {
  const { t } = useTranslation('liveKit');
  // Slots count from 0, people from 1: index 0 is shown as seat 1, and its button has the test ID
  // voice-manage-seat-1.
  const number = index + 1;
  // False for the own seat, which React renders as nothing, so the same value can be placed in
  // both branches below. The disabled flag touches this button only; pressing the person still
  // opens their profile.
  const manage = !isOwn && (
    <PanelButton
      label={t('voiceRoom.manage')}
      analytics="voice_live.manager.pick"
      testID={`voice-manage-seat-${number}`}
      disabled={disabled}
      onPress={onPick}
    />
  );
  return (
    <View style={styles.row}>
      <Text variant="subhead" weight="medium" style={styles.number}>
        {String(number)}
      </Text>
      <View style={styles.place}>
        {user ? (
          <PersonRow
            userID={user.userID}
            name={user.nickname || user.userName}
            avatarURL={user.avatarURL}
            analytics="voice_live.manager.view_profile"
            onPress={() => onShowPerson(user)}
          >
            {manage}
          </PersonRow>
        ) : (
          <View style={styles.empty}>
            <View style={styles.disc}>
              <Glyph of={isLocked ? lockClosed : add} size={20} color={DARK_SHEET.accent} />
            </View>
            <Text variant="subhead" style={styles.words}>
              {t(isLocked ? 'voiceRoom.lockedSeat' : 'voiceRoom.emptySeat')}
            </Text>
            {manage}
          </View>
        )}
      </View>
    </View>
  );
}

/**
 * The number has a fixed width so that the places line up, and place may shrink below its content
 * (minWidth 0) so that a long name doesn't push the row wider.
 */
const styles = StyleSheet.create({
  tabs: { justifyContent: 'center', paddingBottom: 8 },
  activeTab: { color: DARK_SHEET.text },
  tab: { color: DARK_SHEET.soft },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  number: { width: 18, color: DARK_SHEET.soft, textAlign: 'center' },
  place: { flex: 1, minWidth: 0 },
  empty: { minHeight: 60, flexDirection: 'row', alignItems: 'center', gap: 10 },
  disc: {
    width: 44,
    height: 44,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: DARK_SHEET.raised,
  },
  words: { flex: 1, color: DARK_SHEET.soft },
});
