/*
 * Drives the panels of a live room through small stateful parents that play the page around them.
 * A test presses or types, or writes the shared stores directly as if news had come in, and then
 * reads the outcome from the panel or from a line of text that its parent prints. Many cases turn
 * on what a panel must keep or drop when the store changes beneath it, so the order of the store
 * writes is part of each test.
 */
import { shows } from '@orlavo/phone';
import { useState } from 'react';
import { LiveAudienceList } from '@/features/live-kit/attic/LiveAudienceList';
import { LiveList } from '@/features/live-kit/attic/live-list/LiveList';
import { liveAudienceStore } from '@/features/live-kit/audience/audience-state';
import { BattleInfoView } from '@/features/live-kit/battle/BattleInfoView';
import { battles, useBattleState } from '@/features/live-kit/battle/battle-state';
import { BeforeLiveContent } from '@/features/live-kit/before-live/BeforeLiveContent';
import { GiftPicker } from '@/features/live-kit/gifts/GiftPicker';
import { gifts } from '@/features/live-kit/gifts/gift-state';
import { liveListStore } from '@/features/live-kit/live-list/live-list-store';
import { LiveStreamActionPanel } from '@/features/live-kit/seats/LiveStreamActionPanel';
import { seats } from '@/features/live-kit/seats/seat-state';
import { appI18n } from '@/i18n';
import { ToastHost } from '@/ui/overlays/ToastHost';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import { findView } from '../harness/views';

/**
 * The draft line prints just what the callbacks handed over, so a text that the field refuses
 * doesn't reach it.
 */
function Creation() {
  const [title, setTitle] = useState('Tea and stars');
  const [mode, setMode] = useState('');
  return (
    <>
      <BeforeLiveContent
        liveTitle={title}
        liveMode={mode}
        previewEnabled={false}
        useDefaultTitle={false}
        onEditTitle={setTitle}
        onChooseMode={setMode}
      />
      <Text>{`Draft: ${title}, ${mode}.`}</Text>
      <ToastHost />
    </>
  );
}

shows('the last steps before a live', <Creation />, async ({ press, type, see }) => {
  // 34 stars are too long and 33 still fit; at three UTF-8 bytes each, that is 102 bytes against
  // 99.
  await type('live-title', '星'.repeat(34));
  await see('Content too long');
  // The refused title left the old one in place, and no mode is chosen yet, hence the gap before
  // the full stop.
  await see('Draft: Tea and stars, .');
  await type('live-title', '星'.repeat(33));
  await see(`Draft: ${'星'.repeat(33)}, .`);

  await press('live_kit.before_live.open_visibility');
  await press('Private');
  await see('Private.');
  await appI18n.changeLanguage('zh-CN');
  // The parent holds the mode as a word, so the content has to hand it over again in the new
  // language.
  await see(', 私密.');
  await appI18n.changeLanguage('en');
  await see(', Private.');
});

/**
 * Replaces the whole list of gifts and keeps the order in which they are written.
 */
const offer = (offered: Record<string, number>) =>
  gifts.store.setState('live-1', {
    usableGifts: Object.entries(offered).map(([giftID, coins]) => ({ giftID, coins })),
  });

function Picker() {
  const [chosen, choose] = useState('nothing');
  return (
    <>
      <GiftPicker visible liveID="live-1" onClose={() => {}} onGiftSelect={({ giftID }) => choose(giftID)} />
      <Text>{`Gives ${chosen}.`}</Text>
    </>
  );
}

shows('the gift that was chosen, wherever it has moved', <Picker />, async ({ press, see, seeNo }) => {
  offer({ moon: 520, tea: 5, kite: 188 });
  await press('live-gift-tea');
  // Tea moves from the second place to the first. A choice kept by its place would now give the
  // kite.
  offer({ tea: 5, kite: 188 });
  await seeNo('live-gift-moon');
  await press('live_kit.gift.send');
  await see('Gives tea.');
  // The chosen gift now costs 50 instead of 5, and a choice made at the old price must not be
  // sent.
  offer({ tea: 50, kite: 188 });
  await seeNo('live_kit.gift.send');
});

const ANA = { userID: 'ana', userName: 'Ana' };
const BAO = { userID: 'bao', userName: 'Bao' };

/**
 * The press handler reads isOpen from the render that made it. It says "in time" only if the list
 * closes first and then calls the handler of the later render; a call made along with the close
 * would say "too early".
 */
function Viewers() {
  const [isOpen, setOpen] = useState(true);
  const [chosen, choose] = useState('nobody');
  return (
    <>
      <LiveAudienceList
        visible={isOpen}
        liveID="live-1"
        onClose={() => setOpen(false)}
        onAudiencePress={({ userName }) => choose(`${userName}, ${isOpen ? 'too early' : 'in time'}`)}
      />
      <Text>{`Looks at ${chosen}.`}</Text>
    </>
  );
}

shows('who watches, and then one of them', <Viewers />, async ({ press, see }) => {
  liveAudienceStore.setState('live-1', { audienceList: [ANA, BAO] });
  await press('Bao');
  await see('Looks at Bao, in time.');
});

shows('the list of lives', <LiveList />, async ({ see, seeNo, type }) => {
  liveListStore.setState({
    liveList: [
      { liveID: 'stars', liveName: 'Stars tonight', liveOwner: ANA },
      { liveID: 'tea', liveName: 'Tea and cards', liveOwner: { userID: 'ABC' } },
    ],
  });
  await see('Stars tonight');
  // Neither the name nor the liveID contains "abc". The match has to come from the owner's ID
  // "ABC", with the spaces trimmed and the case ignored.
  await type('live-list-search', ' abc ');
  await seeNo('Stars tonight');
  await see('Tea and cards');
  await type('live-list-search', 'coffee');
  await see('Nobody is live');
});

const HOSTS = [ANA, BAO].map((userInfo, index) => ({ index, userInfo }));

function Battle() {
  // The giver is passed only while a battle runs, so the view loses its contributors at the moment
  // the battle ends.
  const isRunning = useBattleState('live-1').currentBattleInfo !== null;
  const giver = { hostUserID: 'ana', userID: 'cai', nickname: 'Cai', score: 10 };
  return (
    <BattleInfoView
      liveID="live-1"
      ownerUserID="ana"
      seatList={HOSTS}
      contributors={isRunning ? [giver] : []}
      onUserPress={() => {}}
    />
  );
}

shows('the result of a battle for a while', <Battle />, async ({ see, seeNo, until }) => {
  const score = (points: number) => new Map([ANA, BAO].map(({ userID }) => [userID, points]));
  // 359 seconds are 05:59, which leaves almost a minute in which the clock still begins with
  // "05:".
  battles.store.setState('live-1', {
    currentBattleInfo: { battleID: 'battle-1', duration: 359 },
    battleUsers: [ANA, BAO],
    battleScore: score(10),
  });
  // Its seconds pass unseen on a busy machine.
  await see('05:');
  battles.store.setState('live-1', { battleScore: null });
  // By now the score, the battle and the givers are all gone, so a result that still shows 10 and
  // Cai must come from what the view remembered.
  battles.store.setState('live-1', { currentBattleInfo: null, battleUsers: [] });
  // All three texts must be there in the same look, because the result leaves by itself and
  // separate waits could miss it.
  await until('the result at a glance', () => ['PK结束', '10', 'Cai'].every((text) => findView(text)));
  await seeNo('live-battle-info');
});

function SeatPanel() {
  const [person, setPerson] = useState<typeof ANA | null>(null);
  return (
    <>
      <LiveStreamActionPanel
        visible={person !== null}
        liveID="live-1"
        userInfo={person ?? undefined}
        isAnchorMode
        isSelf={false}
        onClose={() => setPerson(null)}
      />
      {[ANA, BAO].map((guest) => (
        <Pressable key={guest.userID} onPress={() => setPerson(guest)}>
          <Text>{`Tap ${guest.userName}`}</Text>
        </Pressable>
      ))}
    </>
  );
}

shows('no question about a guest who has left', <SeatPanel />, async ({ press, see, seeNo }) => {
  seats.store.setState('live-1', { seatList: HOSTS });
  await press('Tap Ana');
  await press('live_kit.seat_action.hang_up');
  await see('Are you sure to disconnect?');
  // Ana loses her seat while the question about her is open, and only Bao stays.
  seats.store.setState('live-1', { seatList: HOSTS.slice(1) });
  await seeNo('live_kit.seat_action.hang_up');
  await press('Tap Bao');
  await see('live_kit.seat_action.hang_up');
  // Bao's panel must open on its actions and not on the question that was left over from Ana.
  await seeNo('Are you sure to disconnect?');
});
