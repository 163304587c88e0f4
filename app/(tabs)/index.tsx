export { HomeRoute as default } from '@/features/home/routes/HomeRoute';
