export { Avatar } from '../images/Avatar';
