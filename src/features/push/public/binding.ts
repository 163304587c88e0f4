export { binding } from '../binding/binding-records';
