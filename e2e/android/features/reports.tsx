import { LIN, onAndroid } from '@orlavo/android';

onAndroid(
  'lists the reports, at their price or for free',
  { as: LIN.phoneNumber },
  async ({ open, see, sandbox }) => {
    await sandbox.setOnboarding(LIN.phoneNumber, {
      benefit: { status: 'available', reservedReportId: null, usedAt: null },
    });
    await open('/reports');
    await see('report-free-price-mark-love_2026');
    await see('report-original-price-soulmate_portrait');
  },
);
