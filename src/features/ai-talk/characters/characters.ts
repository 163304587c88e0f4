import { type ChatRoleId, chatRoleIdSchema } from '@orlavo/shared-types/chat';
import type { ImageSourcePropType } from 'react-native';
import baziAvatar from '@/assets/chat/ai-talk/bazi-avatar.webp';
import baziConversationAvatar from '@/assets/chat/ai-talk/bazi-conversation-avatar.webp';
import baziHomeAvatar from '@/assets/chat/ai-talk/bazi-home-avatar.webp';
import orlavoAvatar from '@/assets/chat/ai-talk/orlavo-avatar.webp';
import orlavoConversationAvatar from '@/assets/chat/ai-talk/orlavo-conversation-avatar.webp';
import orlavoHomeAvatar from '@/assets/chat/ai-talk/orlavo-home-avatar.webp';
import tarotAvatar from '@/assets/chat/ai-talk/tarot-avatar.webp';
import tarotConversationAvatar from '@/assets/chat/ai-talk/tarot-conversation-avatar.webp';
import tarotHomeAvatar from '@/assets/chat/ai-talk/tarot-home-avatar.webp';
import vedicAvatar from '@/assets/chat/ai-talk/vedic-avatar.webp';
import vedicConversationAvatar from '@/assets/chat/ai-talk/vedic-conversation-avatar.webp';
import vedicHomeAvatar from '@/assets/chat/ai-talk/vedic-home-avatar.webp';
import zodiacAvatar from '@/assets/chat/ai-talk/zodiac-avatar.webp';
import zodiacConversationAvatar from '@/assets/chat/ai-talk/zodiac-conversation-avatar.webp';
import zodiacHomeAvatar from '@/assets/chat/ai-talk/zodiac-home-avatar.webp';

export const CHAT_CHARACTER_ORDER: readonly ChatRoleId[] = chatRoleIdSchema.options;

/** The cuts of a character's portrait. */
export interface ChatCharacter {
  avatar: ImageSourcePropType;
  homeAvatar: ImageSourcePropType;
  conversationAvatar: ImageSourcePropType;
}

export const CHAT_CHARACTERS: Record<ChatRoleId, ChatCharacter> = {
  orlavo: {
    avatar: orlavoAvatar,
    homeAvatar: orlavoHomeAvatar,
    conversationAvatar: orlavoConversationAvatar,
  },
  tarot: {
    avatar: tarotAvatar,
    homeAvatar: tarotHomeAvatar,
    conversationAvatar: tarotConversationAvatar,
  },
  vedic: {
    avatar: vedicAvatar,
    homeAvatar: vedicHomeAvatar,
    conversationAvatar: vedicConversationAvatar,
  },
  zodiac: {
    avatar: zodiacAvatar,
    homeAvatar: zodiacHomeAvatar,
    conversationAvatar: zodiacConversationAvatar,
  },
  bazi: {
    avatar: baziAvatar,
    homeAvatar: baziHomeAvatar,
    conversationAvatar: baziConversationAvatar,
  },
};
