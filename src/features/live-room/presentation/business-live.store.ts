import type { LiveRoomMediaMode } from '@orlavo/shared-types/live-streaming';
import { create } from 'zustand';

/** Which live room a route has asked for. */
export interface BusinessLiveRequest {
  accountId: string;
  kind: 'anchor' | 'audience';
  /** Absent means video. */
  mediaMode?: LiveRoomMediaMode;
  /** Absent when a host is about to create one. */
  roomId?: string;
  sessionId?: string;
}

/** The key is never used again, so whoever comes late with one changes nothing. */
export interface BusinessLiveTarget extends BusinessLiveRequest {
  key: number;
}

interface LiveFigures {
  startedAt?: number;
  /** When last heard of. */
  viewers: number;
}

interface BusinessLivePresentation {
  session: BusinessLiveTarget | null;
  presentation: 'expanded' | 'minimized';
  /** "preparing" until the room's page is in the room, "exiting" while it leaves on request. */
  phase: 'preparing' | 'active' | 'exiting';
  coverUrl: string | null;
  /** What is known of the live while it lasts, for the words at its end. */
  figures: LiveFigures;
  /** Whenever it changes, the page leaves its room. */
  exitRequest: number;
  /** The room that a host's target has been given. */
  roomIdentity: { roomId: string; sessionId: string } | null;
}

const NOTHING: BusinessLivePresentation = {
  session: null,
  presentation: 'expanded',
  phase: 'preparing',
  coverUrl: null,
  figures: { viewers: 0 },
  exitRequest: 0,
  roomIdentity: null,
};

/** The one live room that the app shows, full screen or as a small window. The routes only ask for it. */
export const useBusinessLivePresentation = create<BusinessLivePresentation>()(() => NOTHING);

const get = useBusinessLivePresentation.getState;
const set = useBusinessLivePresentation.setState;

let lastKey = 0;

const isPresented = (key: number) => get().session?.key === key;

const mediaModeOf = ({ mediaMode = 'video' }: BusinessLiveRequest) => mediaMode;

function changeTarget(key: number, change: Partial<BusinessLiveRequest>) {
  const { session } = get();
  if (session?.key === key) set({ session: { ...session, ...change } });
}

/** False while another room is presented, or this one is being left. */
export function openBusinessLive(request: BusinessLiveRequest): boolean {
  const { session, phase } = get();
  if (!session) {
    set({ ...NOTHING, session: { ...request, key: ++lastKey } });
    return true;
  }
  const isSame =
    session.accountId === request.accountId &&
    session.kind === request.kind &&
    mediaModeOf(session) === mediaModeOf(request) &&
    session.roomId === request.roomId &&
    session.sessionId === request.sessionId;
  if (!isSame || phase === 'exiting') return false;
  expandBusinessLive(session.key);
  return true;
}

export function setBusinessLiveMediaMode(key: number, mediaMode: LiveRoomMediaMode) {
  const { session } = get();
  if (session && mediaModeOf(session) !== mediaMode) changeTarget(key, { mediaMode });
}

/** A viewer who turns out to be the room's host. */
export function promoteBusinessLiveHost(key: number) {
  if (get().session?.kind !== 'anchor') changeTarget(key, { kind: 'anchor' });
}

/** The room's page is in the room. From now on it can be minimised, and asked to leave. */
export function activateBusinessLive(key: number) {
  if (isPresented(key) && get().phase === 'preparing') set({ phase: 'active' });
}

export function bindBusinessLiveRoom(key: number, roomId: string, sessionId: string) {
  const { roomIdentity } = get();
  const isBound = roomIdentity?.roomId === roomId && roomIdentity.sessionId === sessionId;
  if (isPresented(key) && !isBound) set({ roomIdentity: { roomId, sessionId } });
}

export function updateBusinessLiveCover(key: number, coverUrl: string | null) {
  if (isPresented(key) && get().coverUrl !== coverUrl) set({ coverUrl });
}

/** The SDK forgets them when the live ends, which doesn't count. */
export function noteLiveFigures({ startedAt, viewers }: Partial<LiveFigures>) {
  const { session, figures } = get();
  if (!session) return;
  set({ figures: { startedAt: startedAt ?? figures.startedAt, viewers: viewers || figures.viewers } });
}

/** Answers whether the room is minimised now. */
export function minimizeBusinessLive(key: number): boolean {
  if (!isPresented(key) || get().phase !== 'active') return false;
  if (get().presentation !== 'minimized') set({ presentation: 'minimized' });
  return true;
}

export function expandBusinessLive(key: number) {
  const { phase, presentation } = get();
  if (isPresented(key) && phase !== 'exiting' && presentation !== 'expanded')
    set({ presentation: 'expanded' });
}

export function requestBusinessLiveExit(key: number) {
  if (isPresented(key) && get().phase === 'active')
    set({ phase: 'exiting', exitRequest: get().exitRequest + 1 });
}

/** The room is still there, so that it can be left once more. */
export function businessLiveExitFailed(key: number) {
  if (isPresented(key) && get().phase === 'exiting') set({ phase: 'active' });
}

export function clearBusinessLive(key: number) {
  if (isPresented(key)) set(NOTHING);
}
