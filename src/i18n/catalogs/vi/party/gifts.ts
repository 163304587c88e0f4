/**
 * Provides the texts of the gift panel, from loading the catalog to sending. otherPrice names the
 * current price and asks for a second tap, so a changed price needs fresh consent. confirming
 * covers an unsettled result and must claim neither success nor failure.
 */
export const gifts = {
  liveGifts: {
    title: 'Quà tặng',
    send: 'Tặng',
    confirming: 'Đang kiểm tra xem quà đã đến chưa...',
    retry: 'Thử lại',
    loadingCatalog: 'Đang tải quà...',
    catalogEmpty: 'Hiện chưa có quà nào.',
    catalogError: 'Không tải được quà.',
    a11y: {
      openPanel: 'Mở quà tặng',
      closePanel: 'Đóng quà tặng',
      openRecharge: 'Nạp tiền',
      selectGift: 'Chọn {{name}}',
      sendGift: 'Tặng quà',
    },
    errors: {
      generic: 'Chưa tặng được quà. Vui lòng thử lại.',
      otherPrice: 'Món quà này hiện có giá {{price}} xu. Chạm lần nữa để gửi.',
      giftUnavailable: 'Món quà này không còn nữa.',
      insufficientBalance: 'Bạn không đủ ORLAVO Coins.',
      roomEnded: 'Phòng này đã kết thúc.',
    },
  },
};
