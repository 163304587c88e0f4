export function TimPushLiveReminderCoordinator() {
  return null;
}
