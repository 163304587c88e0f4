/**
 * Supplies Thai voice room notices: system messages about the room and toasts telling a user what
 * the host changed. Chat and microphone restrictions each have a matching message for being
 * lifted.
 */
export const roomNotices = {
  voiceRoom: {
    systemMessages: {
      roomCreated: '{{hostName}} เปิดห้อง {{roomTitle}}',
      hostWelcome: 'ยินดีต้อนรับ! ทักทายกันได้เลย ตามสบายนะ',
      userEntered: '{{userName}} เข้าห้องแล้ว',
    },
    toast: {
      removedFromMic: 'โฮสต์ให้คุณลงจากที่นั่งพูดแล้ว',
      managementChatMuted: 'โฮสต์ปิดแชตของคุณ',
      managementChatUnmuted: 'คุณแชตได้อีกครั้งแล้ว',
      managementMicBanned: 'โฮสต์ปิดไมโครโฟนของคุณ',
      managementMicUnbanned: 'คุณใช้ไมโครโฟนได้อีกครั้งแล้ว',
    },
  },
};
