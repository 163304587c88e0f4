import { CHEN, LIN, onPhone, shows } from '@orlavo/phone';
import { UserEarningsOverviewCard } from '@/features/user-earnings/public/overview-card';

const asChen = { as: CHEN.phoneNumber };
const asLin = { as: LIN.phoneNumber };

onPhone('quotes a withdrawal', asChen, async ({ open, press, see }) => {
  await open('/master-withdraw');
  await press('master.master_withdraw.select_max_amount');
  await press('master.master_withdraw.submit_preview');
  await see('You will receive');
});

for (const [path, text] of [
  ['/master-withdraw-history', 'Maybank'],
  ['/master-income-details', 'Total Income'],
  ['/master-price-settings', 'Current: 50'],
  ['/master-orders?mode=voiceOrders', 'Completed'],
] as const) {
  onPhone(`shows a master ${path}`, asChen, async ({ open, see }) => {
    await open(path);
    await see(text);
  });
}

onPhone("leads whoever isn't a master to their own page", asLin, async ({ open, see }) => {
  await open('/master-withdraw');
  await see('profile.utility.settings');
});

onPhone('lists my orders of both kinds', asLin, async ({ open, press, see }) => {
  await open('/my-orders');
  await see('Voice Call');
  await press('my-orders-category-aiServices');
  await see('No pack in use');
});

shows(
  'the card of live earnings',
  <UserEarningsOverviewCard
    lifetimeIncomeAmount="1234.5"
    onWithdrawPress={() => {}}
    onDetailsPress={() => {}}
  />,
  ({ see }) => see('1,234.5'),
);
