import type { LiveCaptionLanguage } from '@orlavo/shared-types/live-caption';
import type { LiveInteractionCollector } from '@orlavo/shared-types/live-streaming';
import type {
  claimLiveInteractionCollector,
  getLiveInteractionState,
  releaseLiveInteractionCollector,
} from './interactions.service';

const LONGEST_LEASE_MS = 15_000;

/** Under which the host's words may be sent, and until when. */
export interface Grant extends LiveInteractionCollector {
  /** By the transcriber's clock. */
  deadline: number;
  /** Since when this lease has been held. */
  authorizedAt: number;
}

export const isSameLease = (one: Grant | null, other: Grant | null) =>
  one !== null &&
  one.leaseId === other?.leaseId &&
  one.collectorEpoch === other.collectorEpoch &&
  one.policyEpoch === other.policyEpoch;

export const leaseOf = ({ sessionId, clientId, leaseId, collectorEpoch, policyEpoch }: Grant) => ({
  sessionId,
  clientId,
  leaseId,
  collectorEpoch,
  policyEpoch,
});

export interface LeaseServer {
  getState: typeof getLiveInteractionState;
  claim: typeof claimLiveInteractionCollector;
  release: typeof releaseLiveInteractionCollector;
}

interface LeasePorts {
  roomId: string;
  sessionId: string;
  clientId: string;
  sourceLanguage: LiveCaptionLanguage;
  server: LeaseServer;
  /** The transcriber's clock. Infinity when it can't be read. */
  readTime: () => Promise<number>;
  wallNow: () => number;
  /** With every new or renewed grant, and with null when it is withdrawn. */
  onGrant: (grant: Grant | null) => void;
}

/** The server collects what a host says from one device: this one, while it holds the lease. */
export function createCollectorLease(ports: LeasePorts) {
  const { roomId, sessionId, clientId, sourceLanguage, server, readTime, wallNow, onGrant } = ports;
  let grant: Grant | null = null;
  let claims = 0;
  let isClosed = false;
  let running: Promise<void> | null = null;

  function revoke() {
    grant = null;
    onGrant(null);
  }

  async function expire() {
    const time = await readTime();
    if (grant && time >= grant.deadline) revoke();
  }

  async function claim(expectedPolicyEpoch: number) {
    // From before the request, so that neither the way nor the server's clock makes the lease longer.
    const askedAt = await readTime();
    if (!Number.isFinite(askedAt)) throw new Error('The lease could not be timed');
    claims += 1;
    const answer = await server.claim(roomId, {
      sessionId,
      clientId,
      requestSequence: claims,
      expectedPolicyEpoch,
      sourceLanguage,
      ...(grant && { leaseId: grant.leaseId }),
    });
    const isAnswer =
      answer.clientId === clientId &&
      answer.sessionId === sessionId &&
      answer.policyEpoch === expectedPolicyEpoch;
    if (isClosed || !isAnswer) return;

    const lengthMs = Math.min(Math.max(0, answer.expiresAt - answer.serverNow), LONGEST_LEASE_MS);
    const deadline = askedAt + lengthMs;
    const isLate = (await readTime()) >= deadline;
    if (isClosed) return;
    if (isLate) return revoke();
    const next = { ...answer, deadline, authorizedAt: wallNow() };
    grant = grant && isSameLease(grant, next) ? { ...next, authorizedAt: grant.authorizedAt } : next;
    onGrant(grant);
  }

  async function sync() {
    const state = await server.getState(roomId, sessionId);
    if (isClosed || state.roomId !== roomId || state.sessionId !== sessionId) return;
    if (!state.enabled) return revoke();
    if (grant && grant.policyEpoch !== state.policyEpoch) revoke();
    await claim(state.policyEpoch);
  }

  return {
    /** Claims the lease, or renews it. Never rejects: what was granted holds until its deadline. */
    sync(): Promise<void> {
      if (isClosed) return Promise.resolve();
      running ??= sync()
        .catch(expire)
        .finally(() => {
          running = null;
        });
      return running;
    },

    expire,

    close() {
      isClosed = true;
      if (grant) void server.release(roomId, leaseOf(grant)).catch(() => {});
      grant = null;
    },
  };
}
