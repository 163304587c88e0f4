// The tabs' layout reports its focus and blur.
export { NewHomeScreen as HomeRoute } from '../today/NewHomeScreen';
