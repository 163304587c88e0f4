export { FollowersRoute as default } from '@/features/follow/routes/relationship-routes';
