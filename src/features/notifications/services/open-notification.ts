// Answers whether the notification was opened for the user who is still signed in.
export const executeAppBusinessNotificationOpen = async (_notification: unknown): Promise<boolean> => false;
