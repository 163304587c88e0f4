export type NotificationFilter = 'service' | 'system';

const SERVICE_TYPES: unknown[] = [
  'realtime_call_invitation',
  'text_consultation_order',
  'withdrawal_succeeded',
  'withdrawal_failed',
];

/** The type decides. A notification's own `category` is another thing. */
export const matchesMessageCenterCategory = (
  { type }: { id: string; type?: unknown },
  filter?: NotificationFilter,
): boolean => !filter || SERVICE_TYPES.includes(type) === (filter === 'service');
