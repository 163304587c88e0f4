export { BeforeLiveContent } from '../before-live/BeforeLiveContent';
