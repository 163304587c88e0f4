export { AiAnswerRoute as default } from '@/features/ai-talk/routes/home-routes';
