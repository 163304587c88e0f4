import { z } from 'zod';
import type { keyValueStore } from '@/platform/key-value-store';
import { REPORT_TASKS_KEY } from './report-tasks-key';

const text = z.string().min(1);
const scopeSchema = z.object({ apiBaseUrl: text, accountId: text });
/** Whose tasks these are, and on which server. */
export type ReportScope = z.infer<typeof scopeSchema>;

/** A paid gift that the SDK was asked to show, until the server has settled its order. */
const reportTaskSchema = z.object({
  schemaVersion: z.literal(1),
  scope: scopeSchema,
  roomId: text,
  sessionId: text,
  giftOrderId: text,
  idempotencyKey: text,
  phase: z.enum(['sdk_started', 'sdk_succeeded', 'sdk_failed', 'review_required']),
  /** One more with every change: an answer to an earlier state doesn't count. */
  generation: z.int().min(1),
  createdAt: z.number(),
  attemptCount: z.int().min(0),
  nextAttemptAt: z.number(),
  reason: z.string().max(128).optional(),
  diagnostic: z.string().optional(),
  reviewRequiredAt: z.number().optional(),
});
export type ReportTask = z.infer<typeof reportTaskSchema>;

const keysOf = ({ apiBaseUrl, accountId }: ReportScope) =>
  `${REPORT_TASKS_KEY}${encodeURIComponent(apiBaseUrl)}:${encodeURIComponent(accountId)}:`;

export const reportTaskKey = (scope: ReportScope, giftOrderId: string) =>
  keysOf(scope) + encodeURIComponent(giftOrderId);

export const isSameScope = (one: ReportScope | null, other: ReportScope | null) =>
  one?.accountId === other?.accountId && one?.apiBaseUrl === other?.apiBaseUrl;

type Device = Pick<typeof keyValueStore, 'get' | 'set' | 'setForSure' | 'remove' | 'keys'>;

/** The tasks on the device. A change that it can't store is kept in memory, and stored with the next one. */
export function createReportTasks(device: Device, diagnose: (key: string, code: string) => void) {
  const unstored = new Map<string, ReportTask>();

  function read(key: string): ReportTask | null {
    const held = unstored.get(key);
    if (held) return held;
    const stored = device.get(key);
    if (!stored) return null;
    try {
      const task = reportTaskSchema.parse(JSON.parse(stored));
      if (reportTaskKey(task.scope, task.giftOrderId) === key) return task;
    } catch {
      // Told below.
    }
    diagnose(key, 'CORRUPT_RECORD');
    return null;
  }

  const keyOf = ({ scope, giftOrderId }: ReportTask) => reportTaskKey(scope, giftOrderId);

  return {
    read,
    list: (scope: ReportScope): ReportTask[] =>
      [...new Set([...device.keys(), ...unstored.keys()])]
        .filter((key) => key.startsWith(keysOf(scope)))
        .flatMap((key) => read(key) ?? []),
    /** False when the order has one. Throws when the device can't store it. */
    create(task: ReportTask): boolean {
      const key = keyOf(task);
      if (unstored.has(key) || device.get(key)) return false;
      device.setForSure(key, JSON.stringify(task));
      return true;
    },
    replace(task: ReportTask) {
      const key = keyOf(task);
      try {
        device.set(key, JSON.stringify(task));
        unstored.delete(key);
      } catch {
        unstored.set(key, task);
        diagnose(key, 'STORAGE_WRITE_FAILED');
      }
    },
    remove(task: ReportTask) {
      unstored.delete(keyOf(task));
      device.remove(keyOf(task));
    },
  };
}

export type ReportTasks = ReturnType<typeof createReportTasks>;
