import { isRecord } from '@/core/is-record';
import { decode } from '@/features/live-kit/bridge/decode';

/** The SDK's events come as records, or as JSON texts within JSON texts. */
export function readEvent(event: unknown): Record<string, unknown> {
  let decoded = event;
  for (let last: unknown; typeof decoded === 'string' && decoded !== last; decoded = decode(decoded))
    last = decoded;
  return isRecord(decoded) ? decoded : {};
}
