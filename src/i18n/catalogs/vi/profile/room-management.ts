/**
 * Covers a host's block list and the history of actions taken in their rooms. The footer has the
 * number 10 written into the sentence, so it must change with the number of rooms actually listed.
 * In the heading, count 3 and max 100 give "Đã chặn (3/100)". The recordActions come in do and
 * undo pairs except messages about removal from the room, which has no opposite.
 */
export const roomManagement = {
  liveRoomManagement: {
    titles: {
      home: 'Quản lý phòng',
      blacklist: 'Người đã chặn',
      records: 'Lịch sử quản lý',
    },
    home: {
      about: 'Giữ phòng của bạn thân thiện: xem ai đã bị chặn và các xử lý trong từng phòng.',
      blacklist: 'Người đã chặn',
      records: 'Lịch sử quản lý',
    },
    actions: {
      back: 'Quay lại',
      retry: 'Thử lại',
      block: 'Chặn',
      unblock: 'Bỏ chặn',
    },
    errors: {
      loadFailed: 'Không tải được. Vui lòng thử lại.',
      updateBlacklistFailed: 'Không cập nhật được danh sách chặn. Vui lòng thử lại.',
    },
    records: {
      empty: 'Chưa có lịch sử nào.',
      footer: 'Chỉ hiển thị 10 phòng gần nhất của bạn.',
      sessionFallback: 'Phòng trước đó',
      host: 'Khách',
    },
    recordActions: {
      chatMute: 'Tắt trò chuyện',
      chatUnmute: 'Cho phép trò chuyện',
      micBan: 'Cấm micrô',
      micUnban: 'Cho phép micrô',
      messageHide: 'Ẩn tin nhắn',
      messageUnhide: 'Hiện tin nhắn',
      remove: 'Mời ra khỏi phòng',
      globalBlock: 'Đã chặn',
      globalUnblock: 'Đã bỏ chặn',
    },
    blacklist: {
      heading: 'Đã chặn ({{count}}/{{max}})',
      empty: 'Bạn chưa chặn ai.',
      noMore: 'Đã hết danh sách.',
      unblockSuccess: 'Đã bỏ chặn.',
    },
  },
};
