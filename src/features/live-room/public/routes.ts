export { isLiveRoute } from '../presentation/live-routes';
