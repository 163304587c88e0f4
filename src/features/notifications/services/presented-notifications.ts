// No system notification is shown yet (see push-platform.ts), so there is none to take away.
export const dismissPresentedPushNotifications = async (_alertKey: string): Promise<void> => {};
