export { MastersOnly } from '../queries/MastersOnly';
