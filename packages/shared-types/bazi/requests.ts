/*
 * Describes the bodies of the bazi chart requests, which share their `compress` flag and language
 * through `common`. Three shapes carry the date and time as integers and the other two as digit
 * strings, so a body from one group is refused by the other. Calendar ranges are not checked in
 * either group: month 13 passes as a number and as text.
 */
import { z } from 'zod';

export const baziLangSchema = z.enum(['zh-cn', 'en-us', 'ms', 'th', 'id', 'vi', 'km']);
export type BaziLang = z.infer<typeof baziLangSchema>;

const whole = z.number().int();
/**
 * Counts digits only: "5", "05" and "2026" pass, while "", "-1" and "20260" do not.
 */
const digits = z.string().regex(/^\d{1,4}$/);
const sexText = z.enum(['0', '1']);
const common = { compress: z.literal(1), lang: baziLangSchema };

export const baziJingsuanRequestSchema = z.object({
  ...common,
  name: z.string(),
  sex: z.literal([0, 1]),
  type: z.literal(1),
  year: whole,
  month: whole,
  day: whole,
  hours: whole,
  minute: whole,
  zhen: z.literal(2),
  latitude: z.number().optional(),
  longitude: z.number().optional(),
});

export const baziPaipanRequestSchema = baziJingsuanRequestSchema.extend({ timezone: z.string() });

export const baziJingpanRequestSchema = z.object({
  ...common,
  name: z.string(),
  sex: sexText,
  year: digits,
  month: digits,
  day: digits,
  hours: digits,
  minute: digits,
  city: z.string().min(1),
  type: z.literal('1'),
});

export const gongjuLiurishiRequestSchema = z.object({
  ...common,
  year: digits,
  month: digits,
  sort: z.literal('1'),
  sex: sexText,
  bazi_type: z.literal('1'),
  bazi_year: digits,
  bazi_month: digits,
  bazi_day: digits,
  bazi_hours: digits,
  bazi_minute: digits,
  city: z.string().min(1),
});

export const baziHepanRequestSchema = z.object({
  ...common,
  male_name: z.string(),
  male_type: z.literal(1),
  male_year: whole,
  male_month: whole,
  male_day: whole,
  male_hours: whole,
  male_minute: whole,
  female_name: z.string(),
  female_type: z.literal(1),
  female_year: whole,
  female_month: whole,
  female_day: whole,
  female_hours: whole,
  female_minute: whole,
});
