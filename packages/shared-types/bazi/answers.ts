/*
 * Describes the calculator's answers for the bazi endpoints and derives their types. Small helpers
 * build optional texts, objects and lists, and the response schemas nest them. Because nearly
 * everything may be null or absent, readers must check each level before going deeper. Unknown
 * fields are dropped, so a new one stays invisible until it is listed here. Constants are
 * evaluated from top to bottom, so inner shapes must stand before the outer ones that use them.
 */
import { z } from 'zod';

// Below `data` the calculator may leave out any field.
const text = z.string().nullish();
/**
 * The list itself may be missing, but a null entry inside it fails the parse.
 */
const texts = z.array(z.string()).nullish();
/**
 * Nothing is converted: 87 stays a number, '87' stays a string, and any other text passes as well.
 * Convert and check before calculating.
 */
const figure = z.union([z.number(), z.string()]).nullish();
/**
 * Stricter than the figures: a year sent as a string is refused.
 */
const year = z.number().int().nullish();
/**
 * The type parameter keeps the exact keys, so inferred types list the fields instead of a loose
 * record.
 */
const part = <Shape extends z.ZodRawShape>(shape: Shape) => z.object(shape).nullish();
const listOf = <Shape extends z.ZodRawShape>(shape: Shape) => z.array(z.object(shape)).nullish();
/**
 * Returns a bare shape, not a schema, so that it can be wrapped by part or spread beside other
 * keys, as sizhu_info does.
 */
const eachPillar = <Value extends z.ZodType>(value: Value) => ({
  year: value,
  month: value,
  day: value,
  hour: value,
});
/**
 * The one firm demand is data: { data: {} } parses, while a missing or null data fails the whole
 * answer.
 */
const answerOf = <Shape extends z.ZodRawShape>(shape: Shape) =>
  z.object({ notice: text, data: z.object(shape) });

export const baziXiyongshenSchema = z.object({
  rizhu_tiangan: text,
  tonglei: text,
  yilei: text,
  qiangruo: text,
  xiyongshen: text,
  jishen: text,
  xiyongshen_desc: text,
  jin_score_percent: figure,
  mu_score_percent: figure,
  shui_score_percent: figure,
  huo_score_percent: figure,
  tu_score_percent: figure,
});
export const baziMingguaSchema = z.object({ minggua_name: text, minggua_fangwei: text });
export const baziJingsuanBaseInfoSchema = z.object({
  name: text,
  zhengge: text,
  xingxiu: text,
  siling: text,
  minggua: baziMingguaSchema.nullish(),
  xiyongshen: baziXiyongshenSchema.nullish(),
});
/**
 * The four pillars and sizhu_indication are siblings in one object, so code that loops over the
 * keys of sizhu_info meets five, not four.
 */
export const baziJingsuanDetailInfoSchema = z.object({
  sizhu_info: part({
    ...eachPillar(part({ tg: text, dz: text, tg_god: text, dz_god: texts, ny: text })),
    sizhu_indication: part({
      xingge: part({ rizhu: text }),
      wuxing: part({ detail_description: text, simple_description: text }),
      caiyun: part({ sanshishu_caiyun: part({ simple_desc: text, detail_desc: text }) }),
      yinyuan: part({ sanshishu_yinyuan: text }),
      mingyun: part({ sanshishu_mingyun: text }),
    }),
  }),
});
export const baziJingsuanResponseSchema = answerOf({
  base_info: baziJingsuanBaseInfoSchema.nullish(),
  detail_info: baziJingsuanDetailInfoSchema.nullish(),
});

/**
 * Shared by two answers: the paipan base adds two calendar texts to it, the jingpan answer uses it
 * as it is.
 */
export const baziPaipanStartInfoSchema = z.object({ qiyun: text, jiaoyun: text });
export const baziPaipanBaseInfoSchema = baziPaipanStartInfoSchema.extend({ gongli: text, nongli: text });
export const baziPaipanBaziInfoSchema = z.object({ bazi: texts });
const pillarText = part(eachPillar(text));
/**
 * One list of texts per pillar, where the constant above has a single text; canggan and fuxing
 * need the list.
 */
const pillarTexts = part(eachPillar(texts));
export const baziPaipanDetailInfoSchema = z.object({
  sizhu: part(eachPillar(part({ tg: text, dz: text }))),
  zhuxing: pillarText,
  canggan: pillarTexts,
  fuxing: pillarTexts,
  nayin: pillarText,
  kongwang: pillarText,
  xingyun: pillarText,
  zizuo: pillarText,
  shensha: pillarText,
});
export const baziPaipanResponseSchema = answerOf({
  base_info: baziPaipanBaseInfoSchema.nullish(),
  bazi_info: baziPaipanBaziInfoSchema.nullish(),
  detail_info: baziPaipanDetailInfoSchema.nullish(),
});

/**
 * Innermost level of a nesting: each entry of dayun_info holds years, and each year holds these
 * months. Any level may lack its list.
 */
const months = listOf({
  liuyue_shishen: text,
  liuyue_month_tg: text,
  liuyue_month_dz: text,
  liuyue_month_cg: texts,
  liuyue_month_tg_god: text,
  liuyue_month_dz_god: texts,
  liuyue_dz_star_cs: text,
  liuyue_dz_self_cs: text,
  liuyue_tg_liuyi: text,
  liuyue_dz_liuyi: text,
});
const years = listOf({
  liunian_year: year,
  liunian_age: figure,
  liunian_shishen: text,
  liunian_year_tg: text,
  liunian_year_dz: text,
  liunian_year_cg: texts,
  liunian_tg_god: text,
  liunian_dz_god: texts,
  liunian_dz_star_cs: text,
  liunian_dz_self_cs: text,
  liunian_tg_liuyi: text,
  liunian_dz_liuyi: text,
  liuyue_info: months,
  liunian_jieqi: listOf({ jieqi_name: text, jieqi_solar_ymdhms: text }),
});
export const baziPaipanDayunInfoSchema = z.object({
  dayun_start_year: year,
  dayun_start_age: figure,
  dayun_shishen: text,
  dayun_year_tg: text,
  dayun_year_dz: text,
  dayun_year_cg: texts,
  dayun_year_tg_god: text,
  dayun_year_dz_god: texts,
  dayun_dz_star_cs: text,
  dayun_dz_self_cs: text,
  dayun_tg_liuyi: text,
  dayun_dz_liuyi: text,
  liunian_info: years,
});
/**
 * Uses a plain array because the entry is a finished, exported schema, whereas listOf takes a bare
 * shape.
 */
export const baziJingpanResponseSchema = answerOf({
  base_info: baziPaipanStartInfoSchema.nullish(),
  detail_info: part({ dayun_info: z.array(baziPaipanDayunInfoSchema).nullish() }),
});

const hours = listOf({
  liushi_hour: text,
  liushi_hour_gan: text,
  liushi_hour_zhi: text,
  liushi_tg_god: text,
  liushi_dz_god: texts,
  liushi_dz_cg: texts,
  liushi_dz_star_cs: text,
  liushi_dz_self_cs: text,
  liushi_tg_liuyi: text,
  liushi_dz_liuyi: text,
});
/**
 * Each day carries its own list of hours. Here dates and hours are texts, unlike the whole-number
 * years above.
 */
export const gongjuLiurishiResponseSchema = answerOf({
  liurishi_info: listOf({
    liuri_day: text,
    liuri_day_gan: text,
    liuri_day_zhi: text,
    liuri_tg_god: text,
    liuri_dz_god: texts,
    liuri_dz_cg: texts,
    liuri_dz_star_cs: text,
    liuri_dz_self_cs: text,
    liuri_tg_liuyi: text,
    liuri_dz_liuyi: text,
    liushi_info: hours,
  }),
});

/**
 * List lengths are not checked, so a bazi list with three entries parses; test an index before
 * using it.
 */
export const baziHepanProfileSchema = z.object({
  name: text,
  bazi: texts,
  tg_cg_god: texts,
  dz_cg: texts,
  dz_cg_god: texts,
  day_cs: texts,
  na_yin: texts,
});
export const baziHepanSectionSchema = z.object({
  score: figure,
  description: text,
  detail_description: text,
});
/**
 * One optional section serves all six topics, so a change to its fields affects each of them.
 */
const section = baziHepanSectionSchema.nullish();
export const baziHepanResponseSchema = answerOf({
  male: baziHepanProfileSchema.nullish(),
  female: baziHepanProfileSchema.nullish(),
  rigan: section,
  tiangan: section,
  yueling: section,
  jiankang: section,
  nianqitongzhi: section,
  minggong: section,
});

/**
 * The types come from the schemas, so optional fields include both null and undefined and cannot
 * drift from what the parse allows.
 */
export type BaziJingsuanResponse = z.infer<typeof baziJingsuanResponseSchema>;
export type BaziPaipanResponse = z.infer<typeof baziPaipanResponseSchema>;
export type BaziJingpanResponse = z.infer<typeof baziJingpanResponseSchema>;
export type GongjuLiurishiResponse = z.infer<typeof gongjuLiurishiResponseSchema>;
export type BaziHepanResponse = z.infer<typeof baziHepanResponseSchema>;
export type BaziHepanProfile = z.infer<typeof baziHepanProfileSchema>;
