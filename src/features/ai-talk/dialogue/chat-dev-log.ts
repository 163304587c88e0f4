/** Shows in the console of a development build, and nowhere else. */
export function logChatDevEvent(name: string, fields: Record<string, unknown>): void {
  if (process.env.NODE_ENV === 'development') console.debug(`[chat] ${name}`, fields);
}
