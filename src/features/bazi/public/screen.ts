export { BaziScreen } from '../screen/BaziScreen';
