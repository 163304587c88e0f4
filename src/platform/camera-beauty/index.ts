import { requireOptionalNativeModule } from 'expo';
import type { CameraBeauty } from './types';

export type * from './types';

/** Null in every build that doesn't link the beauty SDK, which is all of them so far. */
export const cameraBeauty = requireOptionalNativeModule<CameraBeauty>('TencentBeauty');
