/**
 * Nests the Thai identity-switching text under me, so a shallow merge with another object that has
 * a me key would drop one side. The reminder items are an ordered array.
 */
export const switchIdentity = {
  me: {
    service: { rows: { switchIdentity: 'สลับตัวตน' } },
    identity: { regularUser: 'ผู้ใช้ทั่วไป', master: 'อาจารย์' },
    switchIdentityScreen: {
      options: {
        user: { subtitle: 'ดูดวง แชต และเข้าห้องเพื่อตัวคุณเอง' },
        master: { subtitle: 'สำหรับผู้ที่ใบสมัครเป็นอาจารย์ผ่านการอนุมัติแล้ว' },
      },
      reminder: {
        title: 'ควรรู้',
        items: [
          'โปรไฟล์ เหรียญ และคำสั่งซื้อของคุณยังอยู่ในบัญชีเดิม',
          'เมื่อคุณได้รับอนุมัติเป็นอาจารย์ ศูนย์อาจารย์ของคุณจะมาแทนหน้านี้',
          'คุณสมัครได้ที่หน้า “ฉัน”',
        ],
      },
    },
  },
};
