/**
 * Supplies the Thai home greeting and its entry cards; `greetingWithoutName` avoids an empty gap
 * when no name exists.
 */
export const welcome = {
  welcome: {
    greeting: 'สวัสดี {{name}}',
    greetingWithoutName: 'สวัสดี',
    question: 'วันนี้คุณคิดอะไรอยู่',
    talk: {
      title: 'คุยกับเหล่าตัวละคร',
      text: 'ห้าเสียง ห้าศาสตร์ และทุกคนอ่านดวงของคุณได้',
      action: 'เริ่มคุย',
    },
    profiles: {
      title: 'โปรไฟล์วันเกิด',
      text: 'ของคุณและคนที่คุณห่วงใย',
    },
  },
};
