import { CHEN, onPhone, opens } from '@orlavo/phone';
import { MEI } from '../../../sandbox/people/friends';

opens(`/direct-message?targetUserId=${MEI.id}`);

onPhone('writes to a master', {}, async ({ open, type, press, see }) => {
  await open(`/direct-message?targetUserId=${CHEN.id}`);
  await see('Talk With Me About Your Question');
  await type('direct-message-input', 'Good evening');
  await press('direct-messaging.send_text');
  await see('Hi, you can reach me through 1V1 consultation~');
});
