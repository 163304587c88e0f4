export function TodayFortuneWidgetCoordinator() {
  return null;
}
