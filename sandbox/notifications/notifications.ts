import { inEveryLanguage, readIn, type Translated } from '../languages';
import { LIN } from '../people/seed';
import { pushNotification } from '../push/deliveries';
import { type Store, shelf } from '../store';
import type { SentNotification } from './sent-notification';

export const message = (id: string, createdAt: string, title: string, body: string): SentNotification => ({
  id,
  title,
  body,
  category: 'system',
  isRead: false,
  readAt: null,
  createdAt,
  schemaVersion: 3,
  content: { title, body, imageUrl: null },
  contentMetadata: { source: 'human_authored' },
  expiresAt: null,
  type: 'content_recommendation',
  action: { type: 'open_notifications' },
  resource: null,
});

const NEW_MOON = ['A new moon tonight', 'A good evening to begin something small.'] as const;
const WELCOME = ['Welcome to ORLAVO', 'Your first reading is ready when you are.'] as const;

const TRANSLATED: Translated[] = [
  [
    NEW_MOON[0],
    '今晚是新月',
    'Bulan baharu malam ini',
    'Bulan baru malam ini',
    'คืนนี้เดือนดับ',
    'Tối nay trăng non',
    'យប់នេះព្រះច័ន្ទថ្មី',
  ],
  [
    NEW_MOON[1],
    '适合开始一件小事的夜晚。',
    'Malam yang baik untuk memulakan sesuatu yang kecil.',
    'Malam yang baik untuk memulai sesuatu yang kecil.',
    'ค่ำคืนที่ดีสำหรับเริ่มอะไรเล็ก ๆ สักอย่าง',
    'Một buổi tối đẹp để bắt đầu một điều nho nhỏ.',
    'យប់ដ៏ល្អសម្រាប់ចាប់ផ្ដើមអ្វីតូចៗមួយ។',
  ],
  [
    WELCOME[0],
    '欢迎来到 ORLAVO',
    'Selamat datang ke ORLAVO',
    'Selamat datang di ORLAVO',
    'ยินดีต้อนรับสู่ ORLAVO',
    'Chào mừng bạn đến với ORLAVO',
    'សូមស្វាគមន៍មកកាន់ ORLAVO',
  ],
  [
    WELCOME[1],
    '你的第一次解读已经备好，随时可以开始。',
    'Bacaan pertama anda sedia apabila anda bersedia.',
    'Bacaan pertamamu siap kapan pun kamu siap.',
    'คำทำนายแรกของคุณพร้อมแล้ว เปิดดูเมื่อไหร่ก็ได้',
    'Lần xem đầu tiên của bạn đã sẵn sàng, mở lúc nào cũng được.',
    'ការទស្សន៍ទាយដំបូងរបស់អ្នករួចរាល់ហើយ អ្នកអាចមើលបានគ្រប់ពេល។',
  ],
];

/** A notification as its reader reads it. What was sent by hand stays as it is. */
export function inLanguageOf(language: string | undefined, item: SentNotification): SentNotification {
  const read = (text: string) =>
    readIn(TRANSLATED.find(([english]) => english === text) ?? inEveryLanguage(() => text), language);
  const [title, body] = [read(item.title), read(item.body)];
  return { ...item, title, body, content: { ...item.content, title, body } };
}

/** Everybody's notifications, the newest first. Those of the seeds are read, or the home would open with a dialog. */
export const notifications = shelf(
  () =>
    new Map<string, SentNotification[]>([
      [
        LIN.id,
        [
          message('n-2', '2026-03-02T01:00:00Z', ...NEW_MOON),
          message('n-1', '2026-01-05T08:20:00Z', ...WELCOME),
        ].map((item) => ({ ...item, isRead: true, readAt: item.createdAt })),
      ],
    ]),
);

export const notificationsOf = (store: Store, personId: string) =>
  store.get(notifications).get(personId) ?? [];

/** Whoever reads of a call later reads that it has been. */
export function rewordInvitation(store: Store, personId: string, invitationId: string, body: string) {
  const isInvitation = ({ resource }: SentNotification) =>
    resource?.type === 'realtime_call_invitation' && resource.invitationId === invitationId;
  for (const item of notificationsOf(store, personId).filter(isInvitation)) {
    item.body = body;
    item.content.body = body;
  }
}

/** Puts it at the top of the person's list, and pushes it to their device. */
export function notify(store: Store, personId: string, item: SentNotification) {
  store.get(notifications).set(personId, [item, ...notificationsOf(store, personId)]);
  pushNotification(store, personId, item);
}
