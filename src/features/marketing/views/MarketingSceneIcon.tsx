/*
 * Finds the bundled picture for a scenario's icon key and draws it in a square, hidden from screen
 * readers as mere decoration. A null or unknown key draws nothing, so callers can pass on what
 * they have without checking it.
 */
import type { MarketingScenario } from '@orlavo/shared-types/marketing/scenarios';
import { Image, type ImageSourcePropType } from 'react-native';
import emotion from '@/assets/toast-map/emotion-peak-follow-up.webp';
import free from '@/assets/toast-map/free-uses-remaining.webp';
import invite from '@/assets/toast-map/invite-friend-success.webp';
import swap from '@/assets/toast-map/invite-friend-success-1.webp';
import membership from '@/assets/toast-map/membership-benefits-expired.webp';
import reportUnlock from '@/assets/toast-map/no-conversation-for-3-days.webp';
import points from '@/assets/toast-map/points-credited-notification.webp';
import completed from '@/assets/toast-map/task-completed.webp';
import compatibility from '@/assets/toast-map/toast-162269639.webp';
import noConversation from '@/assets/toast-map/toast-162269639-1.webp';
import memory from '@/assets/toast-map/toast-162269639-2.webp';
import birthday from '@/assets/toast-map/toast-162269639-3.webp';
import anniversary from '@/assets/toast-map/toast-162269639-4.webp';
import file from '@/assets/toast-map/toast-162269640.webp';
import live from '@/assets/toast-map/toast-162269640-1.webp';
import report from '@/assets/toast-map/toast-162269640-2.webp';
import fortune from '@/assets/toast-map/toast-162269640-3.webp';
import drawingLots from '@/assets/toast-map/toast-162269640-4.webp';
import fortuneTask from '@/assets/toast-map/toast-162269641.webp';

/**
 * The keys are the shared icon names, spelled out where the import is named differently, as with
 * fortune_task. The satisfies clause holds the object against the shared type, so with a union of
 * names a missing or misspelt key fails type checking. A Map finds its own entries alone, where a
 * plain object would also answer to inherited names such as 'constructor'. Picture file names
 * don't follow the keys: swap, for one, uses invite-friend-success-1.
 */
const ICONS = new Map<string | null, ImageSourcePropType>(
  Object.entries({
    anniversary,
    compatibility,
    birthday,
    emotion,
    file,
    fortune,
    fortune_task: fortuneTask,
    free,
    invite,
    live,
    memory,
    membership,
    no_conversation: noConversation,
    points,
    report,
    report_unlock: reportUnlock,
    swap,
    completed,
    drawing_lots: drawingLots,
  } satisfies Record<MarketingScenario['icon'], unknown>),
);

export function MarketingSceneIcon({ iconKey, size = 40 }: { iconKey: string | null; size?: number }) {
  // The Map's key type includes null, so a null key can be looked up directly and finds nothing.
  const source = ICONS.get(iconKey);
  if (!source) return null;
  return <Image aria-hidden source={source} resizeMode="contain" style={{ width: size, height: size }} />;
}
