export function PendingTextConsultationBannerCoordinator() {
  return null;
}
