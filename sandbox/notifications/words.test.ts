import { expect, it } from 'vitest';
import { message } from './notifications';
import { inLanguageOf } from './words';

it('writes a notification in its reader’s language, and leaves one that was sent by hand', () => {
  const tell = (title: string, body: string) =>
    inLanguageOf('zh-CN', message('one', '2026-03-02T01:00:00Z', title, body));
  expect(tell('Withdrawal paid', 'RM 1,030.50 has been sent to your bank.')).toMatchObject({
    title: '提现已到账',
    content: { body: 'RM 1,030.50 已汇入你的银行账户。' },
  });
  expect(tell('Moon party', 'Bring tea.')).toMatchObject({ title: 'Moon party', body: 'Bring tea.' });
});
