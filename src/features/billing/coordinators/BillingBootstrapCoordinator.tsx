export function BillingBootstrapCoordinator() {
  return null;
}
