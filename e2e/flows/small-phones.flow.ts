import { expect, flow, LIN, NEW_PHONE_NUMBER } from '@orlavo/e2e';
import type { Visitor } from '../visitor';

const inIndonesian = { locale: 'id', size: 'small' } as const;

/** Nowhere on the page is it cut, or broken into two lines. */
async function seeWhole({ see, page }: Visitor, word: string) {
  await see(word);
  const isWhole = () =>
    page
      .getByText(new RegExp(`^${word}`))
      .filter({ visible: true })
      .evaluateAll(
        (elements, { length }) =>
          elements.every((element) => {
            const letters = document.createRange();
            letters.setStart(element.firstChild as Node, 0);
            letters.setEnd(element.firstChild as Node, length);
            const lines = new Set([...letters.getClientRects()].map(({ top }) => top));
            const room = element.getBoundingClientRect().width + 0.1;
            return lines.size === 1 && letters.getBoundingClientRect().width <= room;
          }),
        word,
      );
  await expect.poll(isWhole, { message: word }).toBe(true);
}

flow('leaves long words whole', { as: NEW_PHONE_NUMBER, ...inIndonesian }, async (newcomer) => {
  await newcomer.open();
  await seeWhole(newcomer, 'Pengembangan');
  await newcomer.press('onboarding-interest-option-love');
  await newcomer.press('onboarding-interest-continue');
  await newcomer.press('common.birth_date_time_field.open_date_picker');
  await seeWhole(newcomer, 'Berikutnya');

  const lin = await newcomer.invite({ as: LIN.phoneNumber, ...inIndonesian });
  await lin.open('/fortune-insight');
  await seeWhole(lin, 'Kesehatan');
  await lin.page.setViewportSize({ width: 360, height: 780 });
  await lin.open('/ai-talk-launch?launchRoleId=tarot');
  await seeWhole(lin, 'Lainnya');
});
