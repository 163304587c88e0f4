/*
 * Lays out the host's controls over the stream: header, footer, gifts and sheets. One sheet state
 * decides which of its panels is open, so opening one closes another. Tapping a person leads
 * either to onOwnerPress or to onUserPress with an onManage that opens ViewerActions, and ending
 * the live goes from the exit sheet through a last clean-up to the page's onEnd. isActive is
 * handed on to many of the parts, to tell them whether the room is in view and not being left.
 */
import { type Ref, useImperativeHandle, useState } from 'react';
import { Keyboard } from 'react-native';
import { MOST_GIFT_TOASTS } from '@/features/live-kit/chat/GiftToasts';
import { ActionSheet } from '@/features/live-kit/dialogs/ActionSheet';
import { useCoGuestState } from '@/features/live-kit/guests/co-guest-state';
import { useLiveListState } from '@/features/live-kit/live-list/use-live-list-state';
import { hostedLive } from '@/features/live-kit/session/hosted-live';
import type { LiveUser } from '@/features/live-kit/session/live-user';
import { useLiveSummaryState } from '@/features/live-kit/session/summary-state';
import { useLoginState } from '@/features/live-kit/session/use-login-state';
import { showToast } from '@/features/live-kit/toasts';
import { useTranslation } from '@/i18n';
import { BattleSheets } from '../../battle/BattleSheets';
import { useBattleControl } from '../../battle/use-battle-control';
import { LiveSummonGiftEffects } from '../../games/summon/LiveSummonGiftEffects';
import { createGiftNotices } from '../../gifts/create-gift-notices';
import { ReceivedGifts } from '../../gifts/ReceivedGifts';
import { LiveRoomAudienceList } from '../../people/audience/LiveRoomAudienceList';
import { sortAudienceByContribution } from '../../people/audience/sort-audience';
import { useRoomAudience } from '../../people/audience/use-room-audience';
import { useOwnerName } from '../../people/use-owner-name';
import { LiveRoomHeader } from '../../screen/frame/LiveRoomHeader';
import { RoomInteractions } from '../../screen/RoomInteractions';
import { HostFooterButtons } from '../controls/HostFooterButtons';
import { HOST_LINKS_PANELS, HostLinks, type HostLinksPanel } from '../controls/HostLinks';
import { HostTools } from '../controls/HostTools';
import { useHostInvitations } from '../controls/use-host-invitations';
import { type ManagedViewer, ViewerActions } from '../controls/ViewerActions';
import type { AnchorPageProps } from './AnchorPage';

export interface HostRoomHandle {
  /** The hosts who are on screen with this one, and those who could be. */
  openHosts(): void;
}

interface HostRoomProps extends AnchorPageProps {
  ref?: Ref<HostRoomHandle>;
  liveID: string;
  /**
   * Also true once the room has ended: the page passes 'ending' and 'ended' alike.
   */
  isEnding: boolean;
  /** In view, and not being left. */
  isActive: boolean;
  onOwnerPress: () => void;
}

type OpenSheet = 'exit' | 'more' | 'audience' | 'charm' | HostLinksPanel | null;

/** What a host sees and does while the room is live. */
export function HostRoom(props: HostRoomProps) {
  const { business, liveID, feed, isEnding, isActive, onMinimize, onUserPress } = props;
  const { t } = useTranslation('liveKit');
  const owner = useLiveListState().currentLive?.liveOwner;
  const ownerName = useOwnerName(owner, t('anchor.defaultName'));
  const audience = useRoomAudience(liveID, feed, isActive);
  // One instance shared by ReceivedGifts and RoomInteractions, created in useState so that a new
  // render doesn't replace it.
  const [giftNotices] = useState(() => createGiftNotices(MOST_GIFT_TOASTS));
  const [sheet, setSheet] = useState<OpenSheet>(null);
  const close = () => setSheet(null);
  // Null while no sheet is open or the open one belongs to another part, such as 'exit'.
  const linkPanel = HOST_LINKS_PANELS.find((panel) => panel === sheet) ?? null;

  const links = useHostInvitations({
    liveID,
    isEnding: () => isEnding,
    // Closes only a panel of HostLinks and answers whether there was one; a sheet like 'audience'
    // stays open.
    closePanels() {
      if (linkPanel) close();
      return linkPanel !== null;
    },
  });
  const ownUserID = useLoginState().loginUserInfo?.userID;
  const battle = useBattleControl({ liveID, ownUserID, server: business.battle });
  const { summaryData } = useLiveSummaryState(liveID);
  const guests = useCoGuestState(liveID).connected;
  function openHosts() {
    // Refused from two connected guests on: with one entry in the list the panel opens, with two
    // the toast appears instead.
    if (guests.length > 1) showToast(t('anchor.coGuestInProgress'));
    else setSheet('hosts');
  }
  // Without a dependency list the handle is renewed on every render, so openHosts() from outside
  // sees the current guests.
  useImperativeHandle(props.ref, () => ({ openHosts }));

  // Kept while the room is out of view: ViewerActions gets null then, and the same viewer again
  // once isActive returns.
  const [managed, setManaged] = useState<ManagedViewer | null>(null);
  // The owner goes the page's way, with its own panel. For others, onManage is called later with
  // the actions, and only then does ViewerActions get its viewer.
  function showPerson(user: LiveUser) {
    if (user.userID === owner?.userID) return props.onOwnerPress();
    const isDisplayOnly = audience.virtualIds.has(user.userID);
    onUserPress({ ...user, onManage: (actions) => setManaged({ ...actions, user, isDisplayOnly }) });
  }

  return (
    <>
      <ReceivedGifts liveID={liveID} owner={owner} isInView={isActive} notices={giftNotices} />
      <LiveSummonGiftEffects liveID={liveID} active={isActive} />
      <RoomInteractions
        liveID={liveID}
        isHost
        giftNotices={giftNotices}
        giftPresentationActive={isActive}
        onSenderTap={showPerson}
      >
        <HostFooterButtons
          liveID={liveID}
          ownUserID={ownUserID}
          onHosts={openHosts}
          onGuests={() => setSheet('guests')}
          onUnlink={() => setSheet('unlink')}
          onBattle={battle.open}
          onMore={() => {
            // The keyboard goes first, so that it doesn't stay up over the sheet.
            Keyboard.dismiss();
            setSheet('more');
          }}
        />
      </RoomInteractions>
      <LiveRoomHeader
        owner={owner}
        ownerName={ownerName}
        audience={{
          ...audience,
          audiences: sortAudienceByContribution(audience.audiences, audience.contributions),
        }}
        closeLabel={t('anchor.closeLiveRoom')}
        onOwnerPress={props.onOwnerPress}
        onAudiencePress={() => setSheet('audience')}
        onCharmPress={feed && (() => setSheet('charm'))}
        onClosePress={() => setSheet('exit')}
      />
      <LiveRoomAudienceList
        visible={sheet === 'audience' || sheet === 'charm'}
        initialMode={sheet === 'charm' ? 'charm' : 'audience'}
        liveID={liveID}
        audience={audience}
        onClose={close}
        onAudiencePress={showPerson}
        onDisplayAudiencePress={showPerson}
      />
      <ViewerActions
        liveID={liveID}
        ownerUserID={owner?.userID}
        viewer={isActive ? managed : null}
        onRemove={business.onAudienceRemovalRequested}
        onClose={() => setManaged(null)}
      />
      <HostLinks
        {...links}
        liveID={liveID}
        ownUserID={ownUserID}
        candidates={business.coHostCandidates}
        isActive={isActive}
        endBattle={battle.endBattle}
        open={linkPanel}
        onOpen={setSheet}
        onClose={close}
      />
      <BattleSheets control={battle} isActive={isActive} />
      <HostTools
        liveID={liveID}
        ownUserID={ownUserID}
        visible={sheet === 'more'}
        isActive={isActive}
        onShare={props.onShare}
        onClose={close}
      />
      <ExitSheet
        visible={sheet === 'exit'}
        onClose={close}
        onMinimize={onMinimize}
        onEnd={() => {
          // Everything here precedes onEnd(): the invitations are dropped and the summary is put
          // aside in hostedLive as it stands now, before the room is taken down.
          links.invitations.clear();
          hostedLive.summaryData = summaryData as typeof hostedLive.summaryData;
          props.onEnd();
        }}
      />
    </>
  );
}

interface ExitSheetProps {
  visible: boolean;
  onClose: () => void;
  onMinimize: () => void;
  onEnd: () => void;
}

/**
 * Minimising waits until the sheet has gone, while ending starts at once. onSelect therefore only
 * notes the wish to minimise, and onDismiss carries it out; after a cancel, the note is false and
 * nothing follows.
 */
function ExitSheet({ visible, onClose, onMinimize, onEnd }: ExitSheetProps) {
  const { t } = useTranslation('liveKit');
  const [mustMinimize, setMustMinimize] = useState(false);
  return (
    <ActionSheet
      visible={visible}
      itemList={[t('common.minimize'), t('anchor.closeLiveRoom')]}
      onCancel={onClose}
      onSelect={(index) => {
        onClose();
        // Index 0 is the first entry of itemList, so the order there and this test must change
        // together.
        if (index === 0) setMustMinimize(true);
        else onEnd();
      }}
      onDismiss={() => {
        if (mustMinimize) onMinimize();
        // Reset for the next time, or closing the sheet later by cancel would minimise the room.
        setMustMinimize(false);
      }}
    />
  );
}
