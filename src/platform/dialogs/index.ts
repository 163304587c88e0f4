import { Alert } from 'react-native';
import type { DialogRequest } from './types';

export type { DialogRequest } from './types';

export function showDialog({ title, message, buttons, dismissable = false }: DialogRequest): void {
  Alert.alert(title, message, buttons, { cancelable: dismissable });
}

// The system draws its own dialogs on phones.
export const SystemDialogHost = (): null => null;
