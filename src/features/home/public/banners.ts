export { loadLocalizedHomeBannerTitle } from '../banners/home-banners';
