import type { ConsultationEndResponse, ConsultationStateResponse } from '@orlavo/shared-types/billing';
import type {
  GetMasterChatSessionResponse,
  MasterChatCounterpart,
  MasterChatSession,
} from '@orlavo/shared-types/master-chat';
import type { TencentMasterChatClientService } from '@/features/chat-client/public/client';
import type { ConsultationState } from './consultation-state';
import type { Viewer } from './participant';
import type { MasterChatRoomMessage } from './room-message';

export const MASTER_CHAT_PERSONAL_PROFILE_REQUIRED_ERROR = 'personal_profile_required';
export const MASTER_CHAT_ROOM_UNAVAILABLE_ERROR = 'room_unavailable';

export type RoomError =
  typeof MASTER_CHAT_PERSONAL_PROFILE_REQUIRED_ERROR | typeof MASTER_CHAT_ROOM_UNAVAILABLE_ERROR;

export interface RoomState {
  session: MasterChatSession | null;
  counterpart: MasterChatCounterpart | null;
  messages: readonly MasterChatRoomMessage[];
  consultationState: ConsultationState | null;
  connectionState: 'connecting' | 'connected' | 'error';
  errorMessage: RoomError | null;
  isLoading: boolean;
  /** The room works, but what was written before may be missing. */
  hasHistoryFailed: boolean;
  isCounterpartTyping: boolean;
  isEndingConsultation: boolean;
}

export const OPENING: RoomState = {
  session: null,
  counterpart: null,
  messages: [],
  consultationState: null,
  connectionState: 'connecting',
  errorMessage: null,
  isLoading: true,
  hasHistoryFailed: false,
  isCounterpartTyping: false,
  isEndingConsultation: false,
};

export interface Connection {
  client: Pick<
    TencentMasterChatClientService,
    'subscribe' | 'fetchLocalMessages' | 'fetchHistory' | 'sendTextMessage' | 'sendTypingSignal'
  >;
  chatUserId: string;
  /** The conversation key. */
  peerUserId: string;
}

/** What the parts of one visit to the room share. */
export interface Stay {
  /** Checked after every wait. */
  isCurrent(): boolean;
  /** Does nothing once the visit is over. */
  publish(change: Partial<RoomState>): void;
}

export interface MessageIds {
  customerMessageId?: string;
  masterMessageId?: string;
}

export interface RoomDependencies {
  getViewer(): Viewer;
  getAccessToken(): string | undefined;
  /** Stays current over a refreshed token, and not over another sign-in. */
  captureLogin(): { isCurrent(): boolean };
  /** Asks for the profile when it is missing. */
  requirePersonalProfile(): boolean;
  loadProfiles(): Promise<void>;
  getSession(sessionId: string): Promise<GetMasterChatSessionResponse>;
  connect(appUserId: string, session: MasterChatSession): Promise<Connection>;
  markRead(mark: { appUserId: string; conversationId: string; sessionId: string }): Promise<unknown>;
  sync(sessionId: string, ids: MessageIds): Promise<ConsultationStateResponse>;
  end(sessionId: string): Promise<ConsultationEndResponse>;
  refreshBilling(): Promise<unknown>;
  clearRuntime(appUserId: string, accessToken?: string): Promise<unknown>;
}
