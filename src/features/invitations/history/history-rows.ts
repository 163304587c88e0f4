import type { InvitationHistoryRecord, InvitationHistoryResponse } from '@orlavo/shared-types/invitation';

/** Pages overlap when somebody joins between two requests. Legacy records have no node to tell them apart by. */
export function flattenHistoryPages(pages: InvitationHistoryResponse[] = []): InvitationHistoryRecord[] {
  const seen = new Set<string>();
  return pages
    .flatMap((page) => page.items)
    .filter(({ nodeId }) => !nodeId || (!seen.has(nodeId) && seen.add(nodeId)));
}

export const historyRecordKey = (
  { nodeId, invitedAt, displayName }: InvitationHistoryRecord,
  index: number,
) => nodeId ?? `legacy-${invitedAt}-${displayName}-${index}`;
