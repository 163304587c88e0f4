// Answers whether messages that arrive in the background have a handler.
export const registerPushNotificationBackgroundHandler = (): boolean => false;

// Answers whether the device is set up to show notifications.
export const initializePushNotificationPlatform = async (): Promise<boolean> => false;
