export { NewcomerFeaturedMastersScreen as default } from '@/features/newcomer-consultation/featured/NewcomerFeaturedMastersScreen';
