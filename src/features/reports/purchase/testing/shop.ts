import type { ReportCatalogClientContext } from '@orlavo/shared-types/report-catalog';
import type { ReportPurchaseSettlementMethod as Method } from '@orlavo/shared-types/report-purchase';
import { onTestFinished } from 'vitest';
import type { Translate } from '@/i18n';
import { ACCOUNT, doors, openDoors } from '@/platform/store-purchase/testing/doors';
import { configureApiClient, setRuntimeApiBaseUrlOverride } from '@/services/api';
import { signInAs, wipeDevice } from '@/store/testing/device';
import { onboardingOf } from '../../../../../sandbox/onboarding/onboarding';
import { unfinishedOf } from '../../../../../sandbox/payments/app-store';
import type { Person } from '../../../../../sandbox/people/person';
import { LIN } from '../../../../../sandbox/people/seed';
import { profilesOf } from '../../../../../sandbox/profiles/profiles';
import { startSandbox } from '../../../../../sandbox/server';
import { entriesOf } from '../../../../../sandbox/wallet/ledger';
import { createReportPurchaseFlowController } from '../create-report-purchase-flow-controller';
import { describePurchase } from '../describe-purchase';
import { readPendingReportPurchase } from '../pending-command';
import type { ReportPurchaseInput } from '../purchase-rules';
import type { PurchaseServices } from '../purchase-services';

type Screen = ReturnType<typeof createReportPurchaseFlowController>;
export type Shop = Awaited<ReturnType<typeof openShop>>;

const ANDROID: ReportCatalogClientContext = {
  appVersion: '1.0.0',
  distributionChannel: 'china-android',
  market: 'ROW',
  platform: 'android',
};
const IPHONE: ReportCatalogClientContext = { ...ANDROID, distributionChannel: 'app-store', platform: 'ios' };
const keyOf = ((key: string) => key) as unknown as Translate<'reports'>;

export const DELIVERED_ONCE = {
  charges: 1,
  paidOrders: [{ isShown: true }],
  unfinishedAtStore: 0,
  command: null,
};

/** A sandbox of its own, an empty device, and Lin, who wants one report. Waiting moves the sandbox's clock. */
export async function openShop(paymentMethod: Method) {
  const sandbox = await startSandbox();
  const { store } = sandbox;
  onTestFinished(sandbox.close);
  wipeDevice();
  setRuntimeApiBaseUrlOverride(`${sandbox.url}/api`);
  openDoors(store);
  sandbox.setOnboarding(LIN.phoneNumber, {
    benefit: { status: 'available', reservedReportId: null, usedAt: null },
  });

  function signIn({ id, phoneNumber }: Person & { phoneNumber: string }) {
    const { accessToken } = sandbox.signIn(phoneNumber);
    configureApiClient({ getAuthToken: () => accessToken });
    signInAs(id);
  }
  signIn(LIN);

  const orderOf = (person: Person): ReportPurchaseInput => ({
    reportId: 'love_2026',
    profileIds: profilesOf(store, person)
      .slice(0, 1)
      .map(({ id }) => id),
    paymentMethod: 'orlavo-coins',
    clientContext: paymentMethod === 'apple' ? IPHONE : ANDROID,
  });
  const wait = (ms: number) => sandbox.advanceClock(ms);
  const orders = () => sandbox.reportOrdersOf(LIN.phoneNumber);
  const slot = () => readPendingReportPurchase(LIN.id);

  /** How often Lin has paid, in whatever way, and not got it back. */
  function charges() {
    const count = (kind: string) => entriesOf(store, LIN).filter((entry) => entry.kind === kind).length;
    const benefits = onboardingOf(store, LIN).benefit.status === 'available' ? 0 : 1;
    return count('charge') - count('refund') + sandbox.paymentsMade().length + benefits;
  }

  return {
    sandbox,
    doors,
    signIn,
    orderOf,
    wait,
    slot,
    charges,
    order: { ...orderOf(LIN), paymentMethod },
    screen: (overrides?: Partial<PurchaseServices>) =>
      createReportPurchaseFlowController({ wait, refreshBillingSnapshot: async () => {}, ...overrides }),
    messageOf: (screen: Screen) => describePurchase(screen.getState(), keyOf),
    statuses: () => orders().map(({ status }) => status),
    count: (route: string) => sandbox.requests.filter((request) => request === route).length,
    /** Where everything stands once the server has done its part. */
    async accountOf(screen: Screen) {
      await wait(60_000);
      const paidOrders = orders()
        .filter(({ paidAt, status }) => paidAt && status !== 'generation_failed')
        .map(({ reportDocumentId: id }) => ({
          isShown: id !== null && id === screen.getState().navigatedDocumentId,
        }));
      return {
        charges: charges(),
        paidOrders,
        unfinishedAtStore: unfinishedOf(store, ACCOUNT).length,
        command: slot(),
      };
    },
  };
}
