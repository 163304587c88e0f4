export function PushNotificationCoordinator() {
  return null;
}
