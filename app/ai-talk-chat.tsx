export { AiTalkChatRoute as default } from '@/features/ai-talk/chat/AiTalkChatRoute';
