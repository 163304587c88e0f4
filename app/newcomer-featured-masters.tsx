export { NewcomerFeaturedMastersScreen as default } from '@/features/master-page/featured/NewcomerFeaturedMastersScreen';
