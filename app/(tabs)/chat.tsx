export { ChatTabRoute as default } from '@/features/ai-talk/home/home-routes';
