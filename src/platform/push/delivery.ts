import { requireOptionalNativeModule } from 'expo';
import type { ImPush, Messaging } from './types';

// Both need a vendor's SDK and account. A build that has them brings these modules.

export function getMessaging(): Messaging {
  const messaging = requireOptionalNativeModule<Messaging>('PushMessaging');
  if (!messaging) throw new Error('MISSING_INSTANCEID_SERVICE');
  return messaging;
}

export const getImPush = (): ImPush | null => requireOptionalNativeModule<ImPush>('ImPush');
