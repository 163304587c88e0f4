/*
 * Holds what a room shows of its gifts: banners that count combos, and a queue of animations of
 * which the first plays. An event goes through record, which either ignores it or returns a state
 * with both lists brought up to date. The views do the rest by dismissing banners and completing
 * animations, as the store runs no timers. A room has to be activated first, and changing it
 * starts everything afresh.
 */
import type { VoiceRoomGiftEvent } from '@orlavo/shared-types/voice-room';
import { create } from 'zustand';
import { lineUp } from '@/features/rooms/public/gift-line-up';

/** A gift goes on counting when the next one comes within this time. */
export const LIVE_GIFT_COMBO_WINDOW_MS = 5000;
/** A banner stays for this long after its last gift. */
export const LIVE_GIFT_BANNER_DISPLAY_MS = 4000;

/**
 * Past their limit, banners lose the oldest at the front, whereas animations lose the last in
 * line.
 */
const MOST_BANNERS = 20;
const MOST_ANIMATIONS = 50;
/**
 * Applies to event ids and order ids alike. A repeat is recognised only while its id is among the
 * last 500.
 */
const REMEMBERED = 500;

type Gift = VoiceRoomGiftEvent['payload'];

export interface LiveGiftBanner
  extends Pick<
    Gift,
    | 'giftOrderId'
    | 'giftId'
    | 'giftName'
    | 'giftIconUrl'
    | 'quantity'
    | 'senderUserId'
    | 'senderName'
    | 'senderAvatarUrl'
  > {
  /** The same for every gift of one kind from one person to one host. */
  key: string;
  /** Changes with every gift. */
  presentationKey: number;
  /**
   * Adds up quantities and not events: a gift of 1 followed by one of 9 makes 10.
   */
  comboCount: number;
  visible: boolean;
}

export interface LiveGiftAnimationEntry
  extends Pick<
    Gift,
    | 'giftOrderId'
    | 'giftName'
    | 'giftIconUrl'
    | 'giftVersion'
    | 'quantity'
    | 'senderUserId'
    | 'senderName'
    | 'animationType'
    | 'animationUrl'
  > {
  key: string;
  eventId: string;
  roomId: string;
}

interface PresentationFacts {
  /** Without one, no gift is shown. */
  roomId: string | null;
  /** Hidden ones keep their place. */
  banners: readonly LiveGiftBanner[];
  /** The first one plays. */
  animationQueue: readonly LiveGiftAnimationEntry[];
  /**
   * Holds the last moment at which a further gift still counts on, by banner key and on the same
   * clock as the event's now.
   */
  comboEndsAtByKey: Readonly<Record<string, number>>;
  nextPresentationKey: number;
  processedEventIds: readonly string[];
  processedGiftOrderIds: readonly string[];
}

interface PresentationState extends PresentationFacts {
  activateRoom: (roomId: string) => void;
  deactivateRoom: (roomId: string) => void;
  recordEvent: (event: VoiceRoomGiftEvent, now: number) => void;
  dismissBanner: (key: string, presentationKey: number) => void;
  completeAnimation: (key: string) => void;
  reset: () => void;
}

const INITIAL: PresentationFacts = {
  roomId: null,
  banners: [],
  animationQueue: [],
  comboEndsAtByKey: {},
  nextPresentationKey: 0,
  processedEventIds: [],
  processedGiftOrderIds: [],
};

const isFilm = ({ animationType }: LiveGiftAnimationEntry) => animationType?.trim().toLowerCase() === 'mp4';

/**
 * An ignored event gets the very same state object back, so subscribers aren't notified.
 */
function record(
  state: PresentationFacts,
  { eventId, roomId, payload: gift }: VoiceRoomGiftEvent,
  now: number,
): PresentationFacts {
  const { giftOrderId, giftId, giftName, giftIconUrl, quantity } = gift;
  const { senderUserId, senderName, senderAvatarUrl, hostUserId } = gift;
  // Both ids are checked because one order can arrive again under a new event id.
  const isNews =
    state.roomId === roomId &&
    gift.schemaVersion === 1 &&
    !state.processedEventIds.includes(eventId) &&
    !state.processedGiftOrderIds.includes(giftOrderId);
  if (!isNews) return state;

  // Written as JSON so that the parts can't run together: 'a' with 'bc' differs from 'ab' with
  // 'c'.
  const key = JSON.stringify([roomId, senderUserId, hostUserId, giftId]);
  const presentationKey = state.nextPresentationKey + 1;
  const earlier = state.banners.find((banner) => banner.key === key);
  // A hidden banner can still count on, since the window of 5000 outlasts the 4000 of display. A
  // gift 4500 ms after the last one shows it again with the higher count.
  const isCombo = earlier !== undefined && (state.comboEndsAtByKey[key] ?? 0) >= now;
  const banner: LiveGiftBanner = {
    key,
    presentationKey,
    comboCount: isCombo ? earlier.comboCount + quantity : quantity,
    visible: true,
    ...{ giftOrderId, giftId, giftName, giftIconUrl, quantity, senderUserId, senderName, senderAvatarUrl },
  };
  const { giftVersion, animationType, animationUrl } = gift;
  const animation: LiveGiftAnimationEntry = {
    key: eventId,
    ...{ eventId, roomId, giftOrderId, giftName, giftIconUrl, giftVersion, quantity },
    ...{ senderUserId, senderName },
    ...{ animationType, animationUrl },
  };
  // The first entry is already playing, so only those behind it are lined up anew and a film never
  // cuts it off.
  const [playing, ...waiting] = state.animationQueue;
  const animationQueue = playing ? [playing, ...lineUp(waiting, animation, isFilm)] : [animation];
  // A known banner is replaced where it stands, so the others don't move. Only a new key is
  // appended and can push out the oldest.
  return {
    ...state,
    banners: earlier
      ? state.banners.map((one) => (one === earlier ? banner : one))
      : [...state.banners, banner].slice(-MOST_BANNERS),
    animationQueue: animationQueue.slice(0, MOST_ANIMATIONS),
    comboEndsAtByKey: { ...state.comboEndsAtByKey, [key]: now + LIVE_GIFT_COMBO_WINDOW_MS },
    nextPresentationKey: presentationKey,
    processedEventIds: [...state.processedEventIds, eventId].slice(-REMEMBERED),
    processedGiftOrderIds: [...state.processedGiftOrderIds, giftOrderId].slice(-REMEMBERED),
  };
}

/** The gifts of the party room that is on the screen. */
export const useLiveGiftPresentationStore = create<PresentationState>((set) => ({
  ...INITIAL,
  // A blank id or the room that is already active changes nothing, so repeated calls don't lose
  // banners or the remembered ids.
  activateRoom(id) {
    const roomId = id.trim();
    set((state) => (!roomId || state.roomId === roomId ? state : { ...INITIAL, roomId }));
  },
  // Checks the room because a screen that closes late would otherwise wipe the room activated
  // after it.
  deactivateRoom: (roomId) => set((state) => (state.roomId === roomId ? INITIAL : state)),
  recordEvent: (event, now) => set((state) => record(state, event, now)),
  dismissBanner: (key, presentationKey) =>
    set((state) => {
      // The presentationKey ties a dismissal to one gift, so a late one can't hide a banner that a
      // newer gift has renewed.
      const isCurrent = (banner: LiveGiftBanner) =>
        banner.key === key && banner.presentationKey === presentationKey && banner.visible;
      if (!state.banners.some(isCurrent)) return state;
      return {
        banners: state.banners.map((banner) => (isCurrent(banner) ? { ...banner, visible: false } : banner)),
      };
    }),
  // Only the playing entry can be completed, so a report that comes twice doesn't skip the next
  // animation.
  completeAnimation: (key) =>
    set((state) =>
      state.animationQueue[0]?.key === key ? { animationQueue: state.animationQueue.slice(1) } : state,
    ),
  // Zustand merges this into the state, so the actions remain.
  reset: () => set(INITIAL),
}));

const { getState } = useLiveGiftPresentationStore;

export const activateLiveGiftPresentationRoom = (roomId: string): void => getState().activateRoom(roomId);
export const deactivateLiveGiftPresentationRoom = (roomId: string): void => getState().deactivateRoom(roomId);
export const recordLiveGiftPresentationEvent = (event: VoiceRoomGiftEvent, now = Date.now()): void =>
  getState().recordEvent(event, now);
export const resetLiveGiftPresentationStore = (): void => getState().reset();
