export { MastersOnly } from '../MastersOnly';
