/*
 * Shows the audience, boards and profiles of a live room against the sandbox server, once for a
 * viewer and once for a host. One feed object names the account, room and session, and goes to the
 * hooks, the ranking provider and the panels alike. Pressing a person in the list opens the
 * profile through the shared panels state, from where a host can go on to block. The sandbox
 * supplies viewers and failures, which have to be set up before the press that meets them.
 */
import { expect, LIN, onPhone } from '@orlavo/phone';
import { fireEvent } from '@testing-library/react-native';
import { useState } from 'react';
import { queryClient } from '@/core/query-client';
import { mergeDisplayAudiences } from '@/features/live-room/people/audience/display-audience';
import { LiveRoomAudienceList } from '@/features/live-room/people/audience/LiveRoomAudienceList';
import { useLiveAudienceDisplay } from '@/features/live-room/people/audience/use-live-audience-display';
import { useLiveRoomContributions } from '@/features/live-room/people/audience/use-live-room-contributions';
import { LiveInformationPanels } from '@/features/live-room/people/LiveInformationPanels';
import type { AudienceTab } from '@/features/live-room/people/rankings/LiveRoomRankingTabs';
import {
  type LiveRoomRankingFeed,
  LiveRoomRankingProvider,
} from '@/features/live-room/people/rankings/ranking-feed';
import {
  type LivePerson,
  useLiveInformationPanels,
} from '@/features/live-room/people/use-live-information-panels';
import {
  confirmLiveRoomStart,
  createLiveRoomStartIntent,
} from '@/features/live-room/server/live-room.service';
import { Pressable } from '@/ui/press/Pressable';
import { MEI } from '../../../sandbox/people/friends';
import { MALI, SU } from '../../../sandbox/people/masters';
import { viewsOfType } from '../harness/views';

interface RoomPeopleProps {
  feed: LiveRoomRankingFeed;
  isHost?: boolean;
}

/** All that a live room's page shows of its people, without the room. */
function RoomPeople({ feed, isHost = false }: RoomPeopleProps) {
  // The first two arguments are empty, so the list shows only the people whom the feed brings.
  const audience = mergeDisplayAudiences([], 0, useLiveAudienceDisplay(feed, true));
  const { contributions } = useLiveRoomContributions(feed, true);
  const [tab, setTab] = useState<AudienceTab | null>(null);
  const panels = useLiveInformationPanels();
  // For a host, managing goes straight to the block; without actions the press does nothing. A
  // viewer gets no way to manage at all.
  const showPerson = (person: LivePerson) =>
    panels.showUser({ ...person, onManage: isHost ? (actions) => actions?.block.onPress() : undefined });
  return (
    <LiveRoomRankingProvider feed={feed}>
      <Pressable accessibilityLabel="Audience" testID="audience" onPress={() => setTab('audience')} />
      <LiveRoomAudienceList
        audience={{ ...audience, isLoaded: true, contributions }}
        visible={tab !== null}
        initialMode={tab ?? undefined}
        liveID="live"
        onClose={() => setTab(null)}
        onDisplayAudiencePress={showPerson}
      />
      <LiveInformationPanels state={panels} roomId={feed.roomId} hostSession={isHost ? feed : undefined} />
    </LiveRoomRankingProvider>
  );
}

onPhone('shows the people and boards of a private live room', {}, async (phone) => {
  const { sandbox, show, press, see, seeNo, until } = phone;
  const [room] = sandbox.livesOf(SU.phoneNumber ?? '');
  if (!room) throw new Error('Nobody is live');
  const { roomId, sessionId } = room;
  sandbox.sendViewers(roomId, 3);
  // The password is in the feed so that the look through the query keys below has something to
  // find.
  const feed = { accountId: LIN.id, roomId, sessionId, voiceCapable: true, password: '246810' };

  await show(<RoomPeople feed={feed} />);
  await press('audience');
  await press('live-tab-fans');
  await see(MEI.name);
  // This comes after the board has loaded, because an empty cache would pass without proving
  // anything.
  expect(
    JSON.stringify(
      queryClient
        .getQueryCache()
        .getAll()
        .map(({ queryKey }) => queryKey),
    ),
  ).not.toContain(feed.password);

  // A refresh leaves the board where it stands and, if it fails, as it was.
  sandbox.next('GET /live-streaming/rooms/*/rankings/fans', { status: 503, delayMs: 100 });
  // Leaving the fans board and coming back makes it refresh, which meets the failure set up above.
  await press('live-tab-contribution');
  await press('live-tab-fans');
  await see('Refresh failed');
  await see(MEI.name);
  // The pull asks once more, and a good answer has to take the notice away.
  await fireEvent(await until('a list to pull', () => viewsOfType('RCTRefreshControl')[0]), 'refresh');
  await seeNo('Refresh failed');

  // Boards of another room are never shown.
  await show(<RoomPeople feed={{ ...feed, hostUserId: MALI.id }} />);
  await see('Unable to load rankings');
  // Her name was on the board a moment ago, so it would still be here if the old rows had been
  // kept for the new feed.
  await seeNo(MEI.name);
});

onPhone('lets a host block somebody from the audience', {}, async (phone) => {
  const { sandbox, open, show, press, see, seeNo, settle } = phone;
  await open('/');
  // The host needs a live of her own: the intent hands out the room, session and operation, and
  // the confirmation must name the same ones.
  const { roomId, sessionId, operationId } = await createLiveRoomStartIntent({
    idempotencyKey: 'start',
    title: 'Tea',
    category: 'mood',
    coverUrl: null,
    mediaMode: 'video',
    accessType: 'public',
  });
  await confirmLiveRoomStart(roomId, { sessionId, operationId, sdkResult: 'started' });
  sandbox.sendViewers(roomId, 3);
  await show(<RoomPeople isHost feed={{ accountId: LIN.id, roomId, sessionId, voiceCapable: true }} />);
  await press('audience');
  await press(`live-viewer-${MEI.id}`);
  // Nothing can be managed before the profile has come.
  await settle();
  await press('live-profile-manage');
  sandbox.next('POST /live-streaming/rooms/*/management/**', {
    status: 409,
    body: { code: 'SAFETY_ACCOUNT_BLOCK_LIMIT_REACHED' },
  });
  await press('tencent-live-block-confirm-confirm');
  await see('Your blocked list is full');
  // The refused block must leave the question open, or there would be nothing to press a second
  // time.
  await press('tencent-live-block-confirm-confirm');
  await see('Blocked.');
  await seeNo('tencent-live-block-confirm-modal');
});
