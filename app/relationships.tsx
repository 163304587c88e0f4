export { RelationshipsRoute as default } from '@/features/follow/relationships/relationship-routes';
