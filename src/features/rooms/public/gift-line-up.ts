export { lineUp } from '../gifts/line-up';
