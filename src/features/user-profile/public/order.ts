export { sortUserProfiles } from '../store/own-and-sorted';
