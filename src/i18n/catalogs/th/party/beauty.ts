/**
 * Supplies the Thai labels for the video room's beauty controls. `off` is the bare word "ปิด",
 * which in Thai means both "off" and "close", so `close` spells out that it closes the settings.
 */
export const beauty = {
  videoRoom: {
    beauty: {
      tabs: {
        beauty: 'ความงาม',
        shape: 'รูปหน้า',
        adjust: 'ปรับภาพ',
      },
      off: 'ปิด',
      compare: 'เทียบภาพเดิม',
      close: 'ปิดการตั้งค่าความงาม',
      smooth: 'เนียน',
      brighten: 'สว่าง',
      redness: 'แก้มอมชมพู',
      sharpen: 'คมชัด',
      slimFace: 'หน้าเรียว',
      slimNose: 'จมูกเรียว',
      noseLength: 'ความยาวจมูก',
      bigEyes: 'ตาโต',
      mouth: 'ปาก',
      chin: 'คาง',
      jaw: 'กราม',
      cheekbone: 'โหนกแก้ม',
      hairline: 'แนวผม',
      lady: 'สาวสวย',
      gentleman: 'หนุ่มหล่อ',
    },
  },
};
