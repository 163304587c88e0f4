export function formatConversationTimestamp(previewTimestamp: number | null, updatedAt: string): string {
  const time = new Date(previewTimestamp || updatedAt);
  const now = new Date();
  if (time.toDateString() === now.toDateString())
    return time.toLocaleTimeString(undefined, { hour: '2-digit', minute: '2-digit' });
  const year = time.getFullYear() === now.getFullYear() ? undefined : 'numeric';
  return time.toLocaleDateString(undefined, { year, month: 'numeric', day: 'numeric' });
}
