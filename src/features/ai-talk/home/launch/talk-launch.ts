import { type ChatFortuneMode, type ChatRoleId, chatRoleIdSchema } from '@orlavo/shared-types/chat';

/** Why a conversation begins. Without a launch, the user has pressed Start. */
export interface AiTalkLaunch {
  roleId: ChatRoleId;
  kind: 'initial-prompt' | 'fortune-analysis' | 'profile-question';
  /** Goes along to the conversation, which asks it. */
  initialPrompt?: string;
}

export const toRoleId = (text: string | undefined): ChatRoleId | undefined =>
  chatRoleIdSchema.safeParse(text).data;

export const roleOfFortuneMode = (mode: ChatFortuneMode): ChatRoleId =>
  mode === 'eastern-fortune-telling' ? 'bazi' : mode;
