/**
 * Khmer notices shown inside a voice room: system lines about the room and its arrivals, and
 * toasts telling a user what the host changed. Chat and microphone restrictions each have a
 * matching message for being lifted.
 */
export const roomNotices = {
  voiceRoom: {
    systemMessages: {
      roomCreated: '{{hostName}} បានបើក {{roomTitle}}',
      hostWelcome: 'សូមស្វាគមន៍! សូមនិយាយសួស្ដី ហើយកុំអៀន។',
      userEntered: '{{userName}} បានចូលបន្ទប់',
    },
    toast: {
      removedFromMic: 'ម្ចាស់បន្ទប់បានបញ្ចប់វេននិយាយរបស់អ្នក។',
      managementChatMuted: 'ម្ចាស់បន្ទប់បានបិទការជជែករបស់អ្នក។',
      managementChatUnmuted: 'អ្នកអាចជជែកបានវិញហើយ។',
      managementMicBanned: 'ម្ចាស់បន្ទប់បានបិទមីក្រូហ្វូនរបស់អ្នក។',
      managementMicUnbanned: 'អ្នកអាចប្រើមីក្រូហ្វូនបានវិញហើយ។',
    },
  },
};
