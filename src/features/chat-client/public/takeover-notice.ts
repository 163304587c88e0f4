export { TakeoverNotice } from '../connection/TakeoverNotice';
