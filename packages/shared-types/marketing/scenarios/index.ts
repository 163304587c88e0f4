/*
 * Turns a table of marketing scenarios into objects, a schema for their ids and a lookup by id.
 * The table is the single source: a new row extends the id type, the schema and the lookup
 * together. Task creation uses the schema to validate the scenario and the lookup to find which
 * pages it may jump to.
 */
import { z } from 'zod';

// Groups and labels are what the operators read; the app shows only the icon.
const FORTUNE = 'AI 陪伴 / 运势提醒';
const COMPANY = 'AI 陪伴 / 互动提醒';
const RELATIONS = '关系 / 社交提醒';
const PURCHASES = '转化 / 付费提醒';
const POINTS = '积分商城任务完成提醒';

// Id, label, group, icon, default page.
const ROWS = [
  ['daily_fortune', '每日运势刷新', FORTUNE, 'fortune', 'home'],
  ['report_ready', '报告生成完成', FORTUNE, 'report', 'home'],
  ['birth_info_missing', '生辰资料缺失', FORTUNE, 'birthday', 'home'],
  ['memory_updated', '记忆节点更新', FORTUNE, 'memory', 'home'],
  ['no_conversation_3_days', '连续 3 天未对话', COMPANY, 'no_conversation', 'home'],
  ['emotion_follow_up', '情绪峰值回访', COMPANY, 'emotion', 'home'],
  ['daily_draw', '每日一问/抽签', COMPANY, 'drawing_lots', 'home'],
  ['conversation_memory', '对话记忆延伸', COMPANY, 'no_conversation', 'home'],
  ['compatibility_invite', '收到合盘邀请', RELATIONS, 'compatibility', 'home'],
  ['friend_fortune_message', '好友运势留言', RELATIONS, 'no_conversation', 'home'],
  ['friend_profile_completed', '对方补全档案', RELATIONS, 'file', 'home'],
  ['relationship_anniversary', '关系纪念日', RELATIONS, 'anniversary', 'home'],
  ['live_started', '直播开播提醒', PURCHASES, 'live', 'live_list'],
  ['membership_expired', '会员权益到期', PURCHASES, 'membership', 'recharge'],
  ['free_uses_remaining', '免费次数剩余', PURCHASES, 'free', 'home'],
  ['report_unlock', '报告可解锁', PURCHASES, 'report_unlock', 'recharge'],
  ['daily_check_in', '每日签到完成', POINTS, 'completed', 'home'],
  ['points_credited', '积分到账通知', POINTS, 'points', 'home'],
  ['invite_friend_success', '邀请好友成功', POINTS, 'invite', 'home'],
  ['active_streak_reward', '连续活跃奖励', POINTS, 'points', 'home'],
  ['redemption_near', '兑换即将达标', POINTS, 'swap', 'home'],
  ['fortune_reading_task', '运势解读任务', POINTS, 'fortune_task', 'home'],
] as const;

/**
 * Scenarios share this one array, apart from 'live_started', which gets a copy with 'live_room'
 * added, so never change it in place. The default pages in the table are all found here; keep that
 * true for new rows.
 */
const COMMON_PAGES = ['home', 'recharge', 'live_list', 'ai', 'invite'];

/**
 * Columns are taken by position, so a row with its label and group swapped would still compile.
 */
export const MARKETING_SCENARIOS = ROWS.map(([id, label, group, icon, defaultPage]) => ({
  id,
  label,
  group,
  icon,
  allowedPages: id === 'live_started' ? [...COMMON_PAGES, 'live_room'] : COMMON_PAGES,
  defaultPage,
}));
export type MarketingScenario = (typeof MARKETING_SCENARIOS)[number];

/**
 * The rows are declared `as const`, so the ids keep their literal types here and the schema infers
 * a union of them instead of plain string.
 */
export const MARKETING_SCENARIO_IDS = MARKETING_SCENARIOS.map(({ id }) => id);
export const marketingScenarioSchema = z.enum(MARKETING_SCENARIO_IDS);

/**
 * Takes any text, not only known ids. Null, undefined and unknown ids all give undefined, which
 * the page check of a task reads as no restriction.
 */
export const getMarketingScenario = (id?: string | null): MarketingScenario | undefined =>
  MARKETING_SCENARIOS.find((scenario) => scenario.id === id);
