/**
 * Words a flat list of voice rooms, including the microphone permission notice.
 */
export const tencentVoice = {
  title: '语音房测试列表',
  create: '创建语音房',
  empty: '暂无正在直播的语音房',
  refresh: '刷新',
  back: '返回',
  unavailable: '当前服务尚未开启语音房。',
  failed: '加载失败，请重试。',
  permission: '语音开播需要麦克风权限，请在系统设置中允许。',
};
