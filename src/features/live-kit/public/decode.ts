export { decode } from '../bridge/decode';
