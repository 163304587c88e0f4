export { RelationshipsRoute as default } from '@/features/follow/routes/relationship-routes';
