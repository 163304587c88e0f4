export { AiTalkRoute as default } from '@/features/ai-talk/routes/home-routes';
