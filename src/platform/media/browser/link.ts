import type { LinkSignal } from '@orlavo/shared-types/relay';
import type { LinkQuality } from '../types';

const KINDS = ['audio', 'video'] as const;
/** The longest round trip, in seconds, of each quality from the best on. */
const ROUND_TRIPS = [0.1, 0.2, 0.4, 0.8];

type Kind = (typeof KINDS)[number];
type TrackPair = Record<Kind, MediaStreamTrack | null>;

interface LinkOptions {
  offers: boolean;
  getSent(): TrackPair;
  sendSignal(signal: LinkSignal): void;
  onTrack(): void;
}

export type Link = ReturnType<typeof openLink>;

/** The connection to one other browser. It carries both kinds from the start, so it is negotiated once. */
export function openLink({ offers, getSent, sendSignal, onTrack }: LinkOptions) {
  const connection = new RTCPeerConnection({ bundlePolicy: 'max-bundle' });
  const received: TrackPair = { audio: null, video: null };
  let isClosed = false;
  let steps = Promise.resolve();

  /** One after the other. A link that can't take a step is of no use, and says so by its quality. */
  function step(work: () => Promise<unknown>) {
    steps = steps.then(async () => {
      if (!isClosed) await work().catch((error) => isClosed || console.warn('A media link failed', error));
    });
  }

  const sendTracks = () =>
    Promise.all(
      connection.getTransceivers().map(({ sender, receiver }) => {
        const track = getSent()[receiver.track.kind as Kind];
        return sender.track === track ? null : sender.replaceTrack(track);
      }),
    );

  async function describe(type: 'offer' | 'answer') {
    await sendTracks();
    await connection.setLocalDescription();
    sendSignal({ type, sdp: connection.localDescription?.sdp ?? '' });
  }

  async function take(signal: LinkSignal) {
    if (signal.type === 'failed') return;
    if (signal.type === 'candidate') return connection.addIceCandidate(signal);
    await connection.setRemoteDescription(signal);
    if (signal.type === 'answer') return;
    for (const transceiver of connection.getTransceivers()) transceiver.direction = 'sendrecv';
    await describe('answer');
  }

  connection.onicecandidate = ({ candidate }) => {
    if (candidate?.candidate)
      sendSignal({ type: 'candidate', candidate: candidate.candidate, sdpMid: candidate.sdpMid });
  };
  connection.ontrack = ({ track }) => {
    received[track.kind as Kind] = track;
    onTrack();
  };
  connection.onconnectionstatechange = () => {
    if (connection.connectionState === 'failed') sendSignal({ type: 'failed' });
  };
  if (offers) {
    for (const kind of KINDS) connection.addTransceiver(kind);
    step(() => describe('offer'));
  }

  return {
    received,
    takeSignal: (signal: LinkSignal) => step(() => take(signal)),
    refreshSent: () => step(sendTracks),
    async readQuality(): Promise<LinkQuality> {
      if (connection.connectionState !== 'connected') return 6;
      let roundTrip = 0;
      (await connection.getStats().catch(() => null))?.forEach((report) => {
        if (report.type === 'candidate-pair' && report.nominated)
          roundTrip = report.currentRoundTripTime ?? 0;
      });
      return (1 + ROUND_TRIPS.filter((longest) => roundTrip > longest).length) as LinkQuality;
    },
    close() {
      isClosed = true;
      connection.close();
    },
  };
}
