import { Platform } from 'react-native';

/** Of a control with the role "adjustable". iPhones know them by that role, and would list them once more. */
export const STEP_ACTIONS =
  Platform.OS === 'android' ? [{ name: 'increment' }, { name: 'decrement' }] : undefined;
