import { appI18n, type LiveTextKey } from '@/i18n';
import { clearRoomToasts, showRoomToast } from '@/store/toast.store';

/** Says something in a live room. */
export const showToast = showRoomToast;
export const clearToasts = clearRoomToasts;

/** A toast from the catalog. */
export const say = (key: LiveTextKey, durationMs?: number, values?: object) =>
  showToast(appI18n.t(`liveKit:${key}`, { ...values }), durationMs);

/** What was pressed has not come about. */
export const sayFailed = () => say('toast.operationFailed', 3000);
