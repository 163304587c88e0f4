import {
  CHANNEL_EVENTS,
  type ChannelEvent,
  type ChannelMember,
  type ChannelState,
  channelEventSchema,
  type DataPacket,
  type ExpelReason,
  LEVEL_EVERY_MS,
  RELAY_CODE,
  type RelayAnswer,
  type Tracks,
} from '@orlavo/shared-types/relay';
import { systemClock } from '@/core/time/clock';
import type { Relay, RelayState } from '../relay';
import type { LocalMedia, MediaEngine } from './types';

const LEVEL_COUNTS_FOR_MS = 3 * LEVEL_EVERY_MS;
const LEFT: RelayAnswer = { code: RELAY_CODE.disconnected, message: 'Left the channel' };

export interface ChannelOptions {
  relay: Relay;
  engine: MediaEngine;
  local: LocalMedia;
  channel: string;
  /** Asks the relay to let this window in: at first, and with `resume` after every lost socket. */
  enter(resume: boolean): Promise<RelayAnswer>;
  /** Also for those who were there first. Who came or went during a loss is told after it. */
  onMemberJoined?(member: ChannelMember): void;
  onMemberLeft?(member: ChannelMember): void;
  /** Also when somebody begins or ends to publish. */
  onMembers?(others: ChannelMember[], self: ChannelMember): void;
  onData?(packet: DataPacket): void;
  onConnection?(state: 'reconnecting' | 'connected'): void;
  /** Put out, or not let in again. Not after `leave`, nor after a first join that failed. */
  onEnd?(reason: ExpelReason | 'expired'): void;
}

export type Channel = ReturnType<typeof joinChannel>;

const missingFrom = (some: ChannelMember[], others: ChannelMember[]) =>
  some.filter(({ userId }) => !others.some((other) => other.userId === userId));

function reasonOf({ code }: RelayAnswer) {
  if (code === RELAY_CODE.sigExpired || code === RELAY_CODE.notLoggedIn) return 'expired';
  return code === RELAY_CODE.kicked ? 'kicked' : 'removed';
}

/** One stay in a call or a room. Whoever made `local` closes it. */
export function joinChannel(options: ChannelOptions) {
  const { relay, engine, local, channel } = options;
  const call = (name: string, params?: object) => relay.call(`channel.${name}`, { channel, ...params });
  const peers = engine.createPeers(local, (link, signal) => void call('signal', { link, signal }));
  const levels = new Map<string, { level: number; at: number }>();
  let phase: 'joining' | 'in' | 'lost' | 'over' = 'joining';
  let state: ChannelState | undefined;
  let wanted: Tracks = { audio: false, video: false };
  let lastLevel = 0;

  function announce() {
    if (phase !== 'in') return;
    const { audio, video } = local.getTracks();
    void call('publish', { audio: wanted.audio && audio !== null, video: wanted.video && video !== null });
  }

  function reportLevel() {
    if (phase !== 'in' || !state?.self.audio) return;
    const level = local.readLevel();
    if (level > 0 || lastLevel > 0) void call('level', { level });
    lastLevel = level;
  }

  function takeState(next: ChannelState) {
    const before = state?.others ?? [];
    state = next;
    peers.update(next);
    for (const member of missingFrom(before, next.others)) options.onMemberLeft?.(member);
    for (const member of missingFrom(next.others, before)) options.onMemberJoined?.(member);
    options.onMembers?.(next.others, next.self);
  }

  function take(event: ChannelEvent) {
    switch (event.type) {
      case 'state':
        return takeState(event);
      case 'signal':
        return peers.takeSignal(event.link, event.signal);
      case 'level':
        return void levels.set(event.userId, { level: event.level, at: systemClock.now() });
      case 'line':
        return peers.speak(event.userId, event.line);
      case 'data':
        return options.onData?.(event.packet);
      case 'expelled':
        close();
        return options.onEnd?.(event.reason);
    }
  }

  async function followRelay(relayState: RelayState) {
    if (relayState === 'reconnecting' && phase === 'in') {
      phase = 'lost';
      peers.update(null);
      options.onConnection?.('reconnecting');
    }
    if (relayState !== 'connected' || phase !== 'lost') return;
    const answer = await options.enter(true);
    if (phase !== 'lost' || answer.code === RELAY_CODE.disconnected) return;
    if (answer.code !== RELAY_CODE.ok) {
      close();
      return options.onEnd?.(reasonOf(answer));
    }
    phase = 'in';
    announce();
    options.onConnection?.('connected');
  }

  const ends = [
    relay.onPush((key, value) => {
      const event = key === CHANNEL_EVENTS ? channelEventSchema.safeParse(value).data : undefined;
      if (event?.channel === channel) take(event);
    }),
    relay.onState(followRelay),
    local.onTracksChange(announce),
    systemClock.every(LEVEL_EVERY_MS, reportLevel),
    peers.close,
    relay.keepOpen(),
  ];

  function close() {
    phase = 'over';
    for (const end of ends.splice(0)) end();
  }

  const joined = options.enter(false).then((answer) => {
    if (phase === 'over') return LEFT;
    if (answer.code === RELAY_CODE.ok) phase = 'in';
    else close();
    announce();
    return answer;
  });

  return {
    /** The answer to the first join. After a failure the stay is over. */
    joined,
    getMembers: () => state?.others ?? [],
    /** What to send, as far as its device is open and the server allows it. */
    publish(tracks: Partial<Tracks>) {
      wanted = { ...wanted, ...tracks };
      announce();
    },
    /** Who speaks now, oneself included, from 1 to 255. */
    readLevels: () =>
      [...levels]
        .filter(([, { level, at }]) => level > 0 && systemClock.now() - at < LEVEL_COUNTS_FOR_MS)
        .map(([userId, { level }]) => ({ userId, level })),
    setVolume: peers.setVolume,
    videoOf: peers.videoOf,
    readQuality: peers.readQuality,
    /** Silent at once. It can't fail: a lost socket has left already. */
    async leave(): Promise<void> {
      if (phase === 'over') return;
      const left = call('leave');
      close();
      await left;
    },
  };
}
