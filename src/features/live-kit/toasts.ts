import { type KitTextKey, kitI18n } from '@/i18n/live-kit';
import { clearRoomToasts, showRoomToast } from '@/store/toast.store';

/** Says something in a live room. */
export const showToast = showRoomToast;
export const clearToasts = clearRoomToasts;

/** A toast from the catalog. */
export const say = (key: KitTextKey, durationMs?: number, values?: Record<string, string>) =>
  showToast(kitI18n.t(key, values), durationMs);

/** What was pressed has not come about. */
export const sayFailed = () => say('toast.operationFailed', 3000);
