export { useHomeFortuneStore } from '../fortune/home-fortune.store';
