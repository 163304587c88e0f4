// A browser gives each touch to the uppermost element.
export { View as ClaimedTouch } from 'react-native';
