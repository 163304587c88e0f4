export { toTemporaryUserProfile } from '../screen/route-profiles';
