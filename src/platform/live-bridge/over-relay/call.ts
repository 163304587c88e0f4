/*
 * Runs one voice call at a time, from opening the microphone to leaving the channel, and publishes
 * what happens in it as events. The variable current holds the call from the moment a join starts.
 * Work that resumes after a wait compares its own call with current, because a leave or another
 * join may have come in between.
 */
import type { RtcEvent } from '@orlavo/shared-types/im';
import { callJoinSchema, RELAY_CODE, type RelayAnswer } from '@orlavo/shared-types/relay';
import { z } from 'zod';
import { systemClock } from '@/core/time/clock';
import { type LocalMedia, mediaEngine } from '../../media';
import { type Channel, joinChannel } from '../../media/channel';
import { DeviceError } from '../../media/device-error';
import type { Relay } from '../../relay';
import { isSuccess, succeed } from './operation';

const NETWORK_REPORT_EVERY_MS = 2000;
const ROUTES = { speaker: { route: 0, volume: 1 }, earpiece: { route: 1, volume: 0.5 } };

const NO_CALL: RelayAnswer = { code: RELAY_CODE.notFound, message: 'Not in a call' };
const BUSY: RelayAnswer = { code: RELAY_CODE.forbidden, message: 'Already in a call' };

const suspendSchema = z.object({ suspended: z.boolean(), muted: z.boolean() });
const speakerSchema = z.object({ enabled: z.boolean() });

interface Call {
  local: LocalMedia;
  channel?: Channel;
  stopReports?: () => void;
  isSuspended: boolean;
  output: keyof typeof ROUTES;
}

/** The one-to-one voice call. It needs no login, and there is one at a time. */
export function createCall(relay: Relay, publish: (event: RtcEvent) => void, engine = mediaEngine) {
  const report = ({ code = RELAY_CODE.deviceUnavailable, message }: DeviceError) => ({ code, message });
  let current: Call | undefined;

  function end(call: Call) {
    // Can run twice for one call: a leave while the microphone opens ends it, and the join then
    // ends it again. By then current may be a newer call, which must stay.
    if (current === call) current = undefined;
    call.stopReports?.();
    // Leaving starts before the local media close, and its promise goes back so that leave() can
    // wait for it. There is no channel yet if the microphone never opened.
    const left = call.channel?.leave();
    call.local.close();
    return left;
  }

  function enter(call: Call, proof: z.infer<typeof callJoinSchema>) {
    const channel = joinChannel({
      relay,
      engine,
      local: call.local,
      channel: proof.roomId,
      enter: (resume) => relay.call('communication.join', { ...proof, resume }),
      onMemberJoined: ({ userId }) => publish({ type: 'rtc', name: 'remoteJoined', userId }),
      onMemberLeft: ({ userId }) => publish({ type: 'rtc', name: 'remoteLeft', userId }),
      onData: (packet) => publish({ type: 'rtc', name: 'data', ...packet }),
      onConnection: (state) => publish({ type: 'rtc', name: 'connection', state }),
      onEnd(reason) {
        // The call is cleared before "left" goes out, so a listener that joins again at once isn't
        // told that it is busy.
        void end(call);
        publish({ type: 'rtc', name: 'left', reason });
      },
    });
    // Set before the join is answered, so that a leave in the meantime finds the channel to leave.
    call.channel = channel;
    call.stopReports = systemClock.every(NETWORK_REPORT_EVERY_MS, async () => {
      const quality = await channel.readQuality();
      // The call may have ended while the quality was being read. One reading serves for both
      // sides.
      if (current === call)
        publish({ type: 'rtc', name: 'network', localQuality: quality, remoteQuality: quality });
    });
    channel.publish({ audio: true });
    return channel.joined;
  }

  function setVolume({ channel, isSuspended, output }: Call) {
    channel?.setVolume(isSuspended ? 0 : ROUTES[output].volume);
  }

  return {
    async join(params: unknown): Promise<RelayAnswer> {
      const proof = callJoinSchema.parse(params);
      if (current) return BUSY;
      const call: Call = { local: engine.createLocalMedia(), isSuspended: false, output: 'speaker' };
      // Claimed before the first wait: a second join while the microphone opens gets BUSY.
      current = call;
      call.local.onDeviceLost((kind) =>
        publish({ type: 'rtc', name: 'error', ...report(new DeviceError(kind, 'unavailable')) }),
      );
      const answer = await call.local
        .openMicrophone()
        .then(() => (current === call ? enter(call, proof) : NO_CALL), report);
      if (!isSuccess(answer)) {
        void end(call);
        return answer;
      }
      publish({ type: 'rtc', name: 'connection', state: 'connected' });
      return answer;
    },

    async leave(): Promise<RelayAnswer> {
      if (current) await end(current);
      return succeed();
    },

    suspendAudio(params: unknown): RelayAnswer {
      const { suspended, muted } = suspendSchema.parse(params);
      if (!current) return NO_CALL;
      current.isSuspended = suspended;
      // Resuming doesn't undo muting: with suspended false and muted true the gain stays 0, while
      // the other side is heard again.
      current.local.setMicrophoneGain(suspended || muted ? 0 : 1);
      setVolume(current);
      return succeed();
    },

    /** A browser has no earpiece: without the speaker the call is quieter. */
    speaker(params: unknown): RelayAnswer {
      const { enabled } = speakerSchema.parse(params);
      if (!current) return NO_CALL;
      current.output = enabled ? 'speaker' : 'earpiece';
      setVolume(current);
      publish({ type: 'rtc', name: 'audioRoute', route: ROUTES[current.output].route });
      return succeed();
    },
  };
}
