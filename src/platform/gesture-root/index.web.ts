// Gestures need no root in the browser, and their library is loaded by the screens that use it.
export { View as GestureRoot } from 'react-native';
