export { AiTalkRoute as default } from '@/features/ai-talk/home/home-routes';
