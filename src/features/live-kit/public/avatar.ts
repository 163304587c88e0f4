export { Avatar, DEFAULT_AVATAR_SOURCE } from '../images/Avatar';
