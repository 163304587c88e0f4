export function MarketingCoordinator() {
  return null;
}
