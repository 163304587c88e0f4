/*
 * Runs battles between linked rooms, from the request to the final score. A request puts a Battle
 * into the shared set with a timer running, and each answer moves a room out of `invited`, into
 * `rooms` if it accepts. When nobody is left to wait for, `start` swaps that timer for one that
 * runs to `end`; a request that comes to nothing goes through `withdraw` instead. Gifts sent
 * meanwhile raise the scores, and a room that closes or parts from its link is taken out by
 * `leaveBattles`.
 */
import { z } from 'zod';
import type { Sandbox } from '../../domain';
import { operation } from '../../relay/operations';
import { forbidden } from '../../relay/refusal';
import { giftSent, type HubRoom, hubRoomEnded, isOwner, memberEntered, ownRoom } from '../room';
import { describeUser, sendEvent, sendEventToRoom, tellMember, tellRoom } from '../tell';
import { type Battle, battleEnded, battleOf, battleStarted, battles, newBattleId } from './battles';
import { linkEnded, linkedRooms } from './links';

const inBattle = z.object({ liveID: z.string().optional(), battleID: z.string() });
const userIDList = z.array(z.string()).min(1).max(8);

/**
 * It names the same three fields as `describeBattle`, so that sending it overwrites whatever a
 * window still holds of a battle.
 */
const NO_BATTLE = { currentBattleInfo: null, battleUsers: [], battleScore: null };

export default function battleRoutes({ store, clock }: Sandbox) {
  // The times are whole seconds and are left out until the battle has begun. Begun at 10,900 ms
  // with a duration of 180, it has startTime 10 and endTime 190.
  const describeInfo = ({ battleID, config, startedAtMs }: Battle) => ({
    battleID,
    config,
    ...(startedAtMs && {
      startTime: Math.floor(startedAtMs / 1000),
      endTime: Math.floor(startedAtMs / 1000) + config.duration,
    }),
  });

  const describeHost = ({ owner, info }: HubRoom) => ({ ...describeUser(store, owner), liveID: info.liveID });

  const describeBattle = (battle: Battle) => ({
    currentBattleInfo: describeInfo(battle),
    battleUsers: battle.rooms.map(describeHost),
    battleScore: Object.fromEntries(battle.scores),
  });

  // An invitee is named only in events that concern one host, so the key is absent when a battle
  // starts or ends.
  const payloadFor = (battle: Battle, invitee?: HubRoom) => ({
    battleID: battle.battleID,
    battleInfo: describeInfo(battle),
    config: battle.config,
    duration: battle.config.duration,
    inviter: describeHost(battle.inviter),
    ...(invitee && { invitee: describeHost(invitee) }),
  });

  // It reaches the host alone. Viewers hear of a battle only once it starts.
  function tellHost(battle: Battle, room: HubRoom, event: `on${string}`, invitee?: HubRoom) {
    const host = room.members.get(room.owner.id);
    sendEvent(store, room, host, ['BattleStore', event], payloadFor(battle, invitee));
  }

  // Both the last answer and the expired request lead here. `rooms` must be complete by now,
  // because the scores are laid out from it, with a zero for each host.
  function start(battle: Battle) {
    battle.cancelTimer();
    // Hosts who have not answered drop out here, and `acceptBattle` no longer finds the battle for
    // them.
    battle.invited = [];
    battle.startedAtMs = clock.now();
    battle.scores = new Map(battle.rooms.map(({ owner }) => [owner.id, 0]));
    // The field held the timer of the request until now. From here on it stops the one that ends
    // the battle.
    battle.cancelTimer = clock.after(battle.config.duration * 1000, () => end(battle));
    for (const room of battle.rooms) {
      tellRoom(store, room, 'BattleStore', describeBattle(battle));
      sendEventToRoom(store, room, ['BattleStore', 'onBattleStarted'], payloadFor(battle));
    }
    battleStarted.emit(store, battle);
  }

  /** The battle goes before its scores, so that nobody reads the result as 0 : 0. */
  function end(battle: Battle) {
    // Deleting gives false when the battle has already gone, so its end is announced once,
    // whichever of the timer, a host or a closing room comes first.
    if (!store.get(battles).delete(battle)) return;
    battle.cancelTimer();
    for (const room of battle.rooms) {
      sendEventToRoom(store, room, ['BattleStore', 'onBattleEnded'], payloadFor(battle));
      tellRoom(store, room, 'BattleStore', NO_BATTLE);
    }
    battleEnded.emit(store, battle);
  }

  // For a battle that has not begun. The inviter is left out of those told unless the caller
  // passes its room in `alsoTold`.
  function withdraw(battle: Battle, event: `on${string}`, ...alsoTold: HubRoom[]) {
    battle.cancelTimer();
    store.get(battles).delete(battle);
    const accepted = battle.rooms.filter((room) => room !== battle.inviter);
    for (const room of [...battle.invited, ...accepted, ...alsoTold])
      tellHost(battle, room, event, battle.invited[0]);
  }

  /** Those who have accepted don't wait for somebody who never answers. */
  function expire(battle: Battle) {
    // A single room is the inviter's own, so nobody has accepted.
    if (battle.rooms.length === 1) return withdraw(battle, 'onBattleRequestTimeout', battle.inviter);
    for (const room of battle.invited) tellHost(battle, room, 'onBattleRequestTimeout', room);
    start(battle);
  }

  // With two invited, one accepting and the other refusing leaves two rooms and nobody to wait
  // for, so the battle starts. If both refuse, only the inviter is left and the request is
  // withdrawn.
  function refuse(battle: Battle, room: HubRoom) {
    battle.invited = battle.invited.filter((one) => one !== room);
    tellHost(battle, battle.inviter, 'onBattleRequestReject', room);
    if (battle.invited.length > 0) return;
    if (battle.rooms.length > 1) start(battle);
    else withdraw(battle, 'onBattleRequestReject');
  }

  function hostedRoom(person: Parameters<typeof ownRoom>[1], liveID?: string) {
    const room = ownRoom(store, person, liveID);
    if (!isOwner(room, person)) throw forbidden('Only the host may do this');
    return room;
  }

  // A battle in the wrong state for the caller is refused just like an unknown ID.
  function find(battleID: string, isRight: (battle: Battle) => boolean) {
    const battle = [...store.get(battles)].find((one) => one.battleID === battleID && isRight(one));
    if (!battle) throw forbidden('There is no such battle');
    return battle;
  }

  // Somebody who enters halfway gets the whole state, since later gifts send only the score.
  memberEntered.on(store, ({ room, member }) => {
    const battle = battleOf(store, room);
    tellMember(store, room, member, 'BattleStore', battle ? describeBattle(battle) : NO_BATTLE);
  });

  operation(
    store,
    'requestBattle',
    z.object({
      liveID: z.string(),
      userIDList,
      timeout: z.number().min(1).max(600).default(30),
      config: z
        .object({
          duration: z.number().int().min(10).max(3600).default(300),
          needResponse: z.boolean().default(true),
          extensionInfo: z.string().max(1000).default(''),
        })
        .prefault({}),
    }),
    ({ person }, { liveID, userIDList: userIDs, timeout, config }) => {
      const room = hostedRoom(person, liveID);
      // `linkedRooms` lists the asking room too, hence the check on the owner. IDs of hosts who
      // are not linked are passed over, and the request fails only if none remains.
      const invited = linkedRooms(store, room).filter(
        ({ owner }) => owner !== person && userIDs.includes(owner.id),
      );
      if (invited.length === 0) throw forbidden('Connect with them first');
      // A request that is still open counts as well, for those invited and for those who have
      // accepted.
      const isBusy = [...store.get(battles)].some((battle) =>
        [room, ...invited].some((one) => battle.rooms.includes(one) || battle.invited.includes(one)),
      );
      if (isBusy) throw forbidden('One of you is in a battle already');
      const battle: Battle = {
        battleID: newBattleId(),
        config,
        inviter: room,
        rooms: [room],
        invited,
        scores: new Map(),
        cancelTimer: clock.after(timeout * 1000, () => expire(battle)),
      };
      store.get(battles).add(battle);
      // Without a response to wait for, all join at once, and `start` calls off the request's
      // timer. The info given back then already has its times.
      if (config.needResponse)
        for (const one of invited) tellHost(battle, one, 'onBattleRequestReceived', one);
      else {
        battle.rooms.push(...invited);
        start(battle);
      }
      return { battleInfo: describeInfo(battle) };
    },
  );

  operation(
    store,
    'cancelBattleRequest',
    inBattle.extend({ userIDList }),
    ({ person }, { liveID, battleID }) => {
      const room = hostedRoom(person, liveID);
      // Only the inviter can withdraw, and only before the start. A running battle is left by
      // `exitBattle`.
      withdraw(
        find(battleID, ({ inviter, startedAtMs }) => inviter === room && !startedAtMs),
        'onBattleRequestCancelled',
      );
    },
  );

  // The room joins before `start` can run, or it would get no score. While others have still to
  // answer, it waits for them or for the timer.
  operation(store, 'acceptBattle', inBattle, ({ person }, { liveID, battleID }) => {
    const room = hostedRoom(person, liveID);
    const battle = find(battleID, ({ invited }) => invited.includes(room));
    battle.rooms.push(room);
    battle.invited = battle.invited.filter((one) => one !== room);
    if (battle.invited.length === 0) start(battle);
  });

  operation(store, 'rejectBattle', inBattle, ({ person }, { liveID, battleID }) => {
    const room = hostedRoom(person, liveID);
    refuse(
      find(battleID, ({ invited }) => invited.includes(room)),
      room,
    );
  });

  // One host leaving ends the battle for all of them.
  operation(store, 'exitBattle', inBattle, ({ person }, { liveID, battleID }) => {
    const room = hostedRoom(person, liveID);
    end(find(battleID, ({ rooms, startedAtMs }) => Boolean(startedAtMs) && rooms.includes(room)));
  });

  // `battleOf` finds only battles that have begun, so gifts during a request don't count. The
  // coins are already multiplied: two cups of tea at 5 add 10.
  giftSent.on(store, ({ room, coins }) => {
    const battle = battleOf(store, room);
    if (!battle) return;
    battle.scores.set(room.owner.id, (battle.scores.get(room.owner.id) ?? 0) + coins);
    const { battleScore } = describeBattle(battle);
    for (const one of battle.rooms) tellRoom(store, one, 'BattleStore', { battleScore });
  });

  // The order of the cases matters, because the inviter is in `rooms` as well. A running battle
  // ends, an inviter's request is withdrawn, and an unanswered invitation counts as refused. A
  // room that had accepted just drops out, and where it had no part the filter changes nothing.
  function leaveBattles(room: HubRoom) {
    for (const battle of store.get(battles)) {
      if (battle.startedAtMs && battle.rooms.includes(room)) end(battle);
      else if (battle.inviter === room) withdraw(battle, 'onBattleRequestCancelled');
      else if (battle.invited.includes(room)) refuse(battle, room);
      else battle.rooms = battle.rooms.filter((one) => one !== room);
    }
  }
  // A linked room that closes may come through both topics. The second pass finds nothing left to
  // do.
  linkEnded.on(store, leaveBattles);
  hubRoomEnded.on(store, leaveBattles);
}
