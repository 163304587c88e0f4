/**
 * Supplies the Vietnamese text for an introduction to the natal chart, from hero through
 * explanatory sections to a list of what a chart shows. The whatCanItReveal section has a title
 * but no body, because its content is in revealItems, where Sun sign, Moon sign and ascendant each
 * have a title and description. Code that loops over sections therefore cannot assume that body is
 * present on each entry.
 */
export const natalInfo = {
  natalInfo: {
    actions: {
      back: 'Quay lại',
    },
    title: 'Giới thiệu bản đồ sao',
    hero: {
      title: 'Trí tuệ vũ trụ',
      subtitle: 'Bản thiết kế tâm hồn bạn',
    },
    sections: {
      whatIsNatalChart: {
        title: 'Lá số bản mệnh là gì?',
        body: 'Lá số bản mệnh được vẽ từ vị trí các thiên thể vào đúng lúc bạn chào đời. Lá số ghi lại vị trí chính xác của các hành tinh, cung hoàng đạo và các nhà trên bầu trời khi ấy. Đây là nền tảng của chiêm tinh học, giống như tấm bản đồ cuộc đời hé lộ tính cách bẩm sinh, tài năng, thử thách và nhiều điều quan trọng khác về bạn.',
      },
      whatCanItReveal: {
        title: 'Lá số hé lộ điều gì?',
      },
      secretOfLife: {
        title: 'Bí mật cuộc đời bạn',
        body: 'Hiểu nét bên trong và bên ngoài của một người, dự đoán xu hướng tương lai hay tìm hiểu một mối quan hệ sẽ đi về đâu đều có thể bắt đầu từ lá số bản mệnh. Bước đầu tiên là biết lá số gồm những yếu tố nào, chúng mang ý nghĩa gì và liên hệ với nhau ra sao.',
      },
    },
    revealItems: {
      sunSign: {
        title: 'Cung Mặt Trời',
        description: 'Bản sắc cốt lõi và sức sống của bạn.',
      },
      moonSign: {
        title: 'Cung Mặt Trăng',
        description: 'Cảm xúc và thế giới nội tâm của bạn.',
      },
      ascendant: {
        title: 'Cung Mọc',
        description: 'Vẻ ngoài xã hội và ấn tượng đầu tiên.',
      },
    },
  },
};
