/**
 * Labels the search screen for rooms and experts. Each tab has its own empty title, so a new tab
 * needs one too, while emptySubtitle serves both.
 */
export const search = {
  search: {
    screenTitle: 'Tìm kiếm',
    placeholder: 'Tìm phòng hoặc chuyên gia',
    clearInput: 'Xóa nội dung tìm',
    cancel: 'Hủy',
    historyTitle: 'Tìm kiếm gần đây',
    clearHistory: 'Xóa',
    tabs: {
      master: 'Chuyên gia',
      party: 'Phòng',
    },
    emptyPartyTitle: 'Không tìm thấy phòng nào',
    emptyMasterTitle: 'Không tìm thấy chuyên gia nào',
    emptySubtitle: 'Hãy thử từ khác nhé.',
  },
};
