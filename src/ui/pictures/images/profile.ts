export { profileFlags } from './profile-flags';
export { profileIcons } from './profile-icons';
export { profileImages } from './profile-images';
