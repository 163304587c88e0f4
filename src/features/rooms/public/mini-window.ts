export { MiniWindowPill } from '../mini-window/MiniWindowPill';
