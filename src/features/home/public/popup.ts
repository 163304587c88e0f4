export { Popup } from '../classic/header/Popup';
