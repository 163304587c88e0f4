/*
 * Looked up once, on import; null where the native module is absent.
 */
import { requireOptionalNativeModule } from 'expo';
import type { ForegroundService } from './types';

export const foregroundService = requireOptionalNativeModule<ForegroundService>('ForegroundServiceModule');
