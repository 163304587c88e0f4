export { getHomeBannersQueryKey } from '../banners/use-home-banners';
