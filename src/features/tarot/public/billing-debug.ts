export { TarotBillingDebugScreen } from '../screens/TarotBillingDebugScreen';
