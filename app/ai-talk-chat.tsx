export { AiTalkChatRoute as default } from '@/features/ai-talk/routes/AiTalkChatRoute';
