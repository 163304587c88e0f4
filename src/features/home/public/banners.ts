export { loadLocalizedHomeBannerTitle } from '../services/home-banners';
