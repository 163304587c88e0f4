import type { ReportPurchaseErrorCode } from '@orlavo/shared-types/report-purchase';
import type { Sandbox } from '../domain';
import { knownPerson } from '../people/people';
import { type Report, type ReportType, reportShop } from './catalog';
import { endUnpaid } from './checkout';
import { type Course, orderBook, reportOrdersOf, summaryOf } from './orders';

export default function reportPurchaseSwitches({ store }: Sandbox) {
  const shop = () => store.get(reportShop);
  const book = () => store.get(orderBook);
  return {
    /** Takes all other reports off sale. */
    offerOnlyReports(types: ReportType[]) {
      shop().reports = shop().reports.filter(({ type }) => types.includes(type));
    },
    /** `changeReport('love_2026', { requiredProfileCount: 2 })`. */
    changeReport(type: ReportType, changes: Partial<Omit<Report, 'type'>>) {
      shop().reports = shop().reports.map((report) =>
        report.type === type ? { ...report, ...changes } : report,
      );
    },
    /** Refuses the catalog's payment policy and the history's flags, and names no purchase options. */
    sellReportsLikeAnOlderServer() {
      shop().isOlderServer = true;
    },
    refuseNextReportOrder(code: ReportPurchaseErrorCode) {
      book().nextRefusal = code;
    },
    /** How the next order goes on once it is paid: `{ failsAt: 'refunded' }`, `{ writeMs: 60_000 }`. */
    steerNextReportOrder(course: Partial<Course>) {
      book().nextCourse = course;
    },
    /** From now on an order that waits for its payment can't be cancelled. */
    protectUnpaidReportOrders(isProtected = true) {
      book().protectsUnpaid = isProtected;
    },
    endUnpaidReportOrders(status: 'expired' | 'payment_failed') {
      for (const order of book().orders) endUnpaid(store, order, status);
    },
    /** The oldest first. */
    reportOrdersOf: (phoneNumber: string) =>
      reportOrdersOf(store, knownPerson(store, phoneNumber)).map(summaryOf),
  };
}

declare module '../domain' {
  interface Switches extends ReturnType<typeof reportPurchaseSwitches> {}
}
