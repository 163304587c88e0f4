export { resolveOrlavoAvatarUrl } from '../detail/detail-formats';
