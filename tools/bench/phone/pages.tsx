import { writeFileSync } from 'node:fs';
import { onPhone } from '@orlavo/phone';
import { firstPageFilled } from '@/core/first-page-in-view';
import { ROOMS } from '../../../sandbox/voice-rooms/seeded-rooms';

// What the last screen of each case holds is left in the run's folder.

// It comes first, so that no other page has evaluated anything yet.
onPhone('a phone starts', {}, async ({ open }) => {
  const evaluated = firstPageFilled.then(() => Object.keys(require.cache));
  await open('/');
  writeFileSync(`${process.env.LAYOUT_FOLDER}/evaluated`, (await evaluated).join('\n'));
});

onPhone('a phone shows login', { as: null }, ({ open }) => open('/login'));
onPhone('a phone shows talk', {}, ({ open }) => open('/chat'));
onPhone('a phone shows party room', {}, async ({ open, press, see }) => {
  await open('/party');
  await press(`party-room-card-${ROOMS.teaAndStars}`);
  await see('Welcome!');
});
