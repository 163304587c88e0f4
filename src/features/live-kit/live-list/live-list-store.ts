import { AppWideStore } from '../stores/app-wide-store';

export interface LiveInfo {
  liveID: string;
  liveName?: string;
  coverURL?: string;
  liveOwner?: { userID: string; userName?: string; nickname?: string; avatarURL?: string };
  /** 600 for a video live, 70 for a voice live. */
  seatLayoutTemplateID?: number;
  createTime?: number;
  totalViewerCount?: number;
  isMessageDisable?: boolean;
  isPublicVisible?: boolean;
  isSeatEnabled?: boolean;
  seatMode?: 'APPLY' | 'FREE';
  keepOwnerOnSeat?: boolean;
  maxSeatCount?: number;
}

export interface LiveListState {
  liveList: LiveInfo[];
  /** Where the next page begins. Empty when there is none. */
  liveListCursor: string;
  /** The room that the device is in. */
  currentLive: LiveInfo | null;
}

export const liveListStore = new AppWideStore<LiveListState>('LiveListStore', {
  liveList: [],
  liveListCursor: '',
  currentLive: null,
});
