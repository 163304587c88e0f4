import type { BehaviorEnvironment, BehaviorEvent, BehaviorPointId } from '@orlavo/shared-types/behavior';
import { buildApiUrl } from '../addresses/server-address';
import { buildSettings } from '../build-settings';
import { resolveBehaviorEnvironment } from './behavior-environment';

export type BehaviorPoint = Omit<BehaviorEvent, 'environment'>;
type PointSender = (pointId: BehaviorPointId) => void;

interface BehaviorSenderSetup {
  request: typeof fetch;
  url(): string;
  environment: BehaviorEnvironment;
  timeoutMs?: number;
  onPoint: PointSender;
}

// Posts points without any sign of who the user is. Nothing is sent again.
export function createBehaviorSender({
  request,
  url,
  environment,
  timeoutMs = 10_000,
  onPoint,
}: BehaviorSenderSetup) {
  return async function sendBehaviorEvent(point: BehaviorPoint): Promise<void> {
    const abort = new AbortController();
    let timer: ReturnType<typeof setTimeout> | undefined;
    try {
      const { behaviorEventSchema } = await import('@orlavo/shared-types/behavior');
      const event = behaviorEventSchema.parse({ ...point, environment });
      notifyOfPoint(event.pointId);
      timer = setTimeout(() => abort.abort(), timeoutMs);
      const answer = await request(url(), {
        method: 'POST',
        credentials: 'omit',
        headers: { 'Content-Type': 'application/json' },
        body: JSON.stringify(event),
        signal: abort.signal,
      });
      // A browser holds an unread answer's connection open.
      await answer.text();
    } catch {
      // Neither an invalid point nor a lost one concerns the screen that sent it.
    } finally {
      clearTimeout(timer);
    }
  };

  function notifyOfPoint(pointId: BehaviorPointId) {
    try {
      onPoint(pointId);
    } catch {}
  }
}

let identifiedPointSender: PointSender | null = null;

// While a signed-in user's behaviour is reported, every point is also counted for that user.
export function setIdentifiedPointSender(sender: PointSender | null): void {
  identifiedPointSender = sender;
}

export const sendIdentifiedPoint: PointSender = (pointId) => identifiedPointSender?.(pointId);

export const behaviorEnvironment = resolveBehaviorEnvironment(buildSettings.buildProfile ?? 'production');

export const sendBehaviorEvent = createBehaviorSender({
  request: (...args) => fetch(...args),
  url: () => buildApiUrl('/behavior-analytics/events'),
  environment: behaviorEnvironment,
  onPoint: sendIdentifiedPoint,
});
