export { LocationSearchScreen as default } from '@/features/user-profile/location-search/LocationSearchScreen';
