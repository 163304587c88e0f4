import type { AdjustSubmissionIds } from './google-play-events';
import type { AdjustRuntimeSetup } from './runtime-setup';

const ACTIVATION_KEY = 'adjust.gp.activation.v1';

// Once for each installation: the id is stored before the first attempt, so a retry can't count twice.
export function createActivation(
  { storage, generateId }: Pick<AdjustRuntimeSetup, 'storage' | 'generateId'>,
  submit: (ids: AdjustSubmissionIds) => boolean,
) {
  let isDone = false;

  return function flushActivation() {
    if (isDone) return;
    try {
      const stored = storage.get(ACTIVATION_KEY);
      const record = stored === null ? { id: generateId(), submitted: false } : JSON.parse(stored);
      if (typeof record?.id !== 'string' || typeof record.submitted !== 'boolean') return;
      if (!record.submitted) storage.set(ACTIVATION_KEY, JSON.stringify(record));
      isDone = true;
      if (record.submitted) return;
      const id = `activation:${record.id}`;
      isDone = submit({ callbackId: id, deduplicationId: id });
      if (isDone) storage.set(ACTIVATION_KEY, JSON.stringify({ ...record, submitted: true }));
    } catch {}
  };
}
