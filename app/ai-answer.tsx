export { AiAnswerRoute as default } from '@/features/ai-talk/home/home-routes';
