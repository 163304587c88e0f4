export { BeforeLiveContent, type BeforeLiveContentProps } from '../before-live/BeforeLiveContent';
