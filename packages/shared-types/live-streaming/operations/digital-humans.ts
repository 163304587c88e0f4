/*
 * Describes rooms with a made-up presenter from creation to playback: the configuration, the
 * commands that change a room, the program written from an outline, and the lists and catalog a
 * client reads. Commands build on one base with an idempotency key and the room's version, and the
 * room in the answer carries the version to send next. Requests are strict, whereas the answers
 * are plain objects that drop unknown keys. A room holds a summary of its program, while the
 * segments travel in the program's own response.
 */
import { z } from 'zod';
import {
  countSchema,
  numberLikeSchema,
  positiveIntSchema,
  trimmedText,
  utcDateTimeSchema,
} from '../../common';
import { liveRoomErrorCodeSchema } from '../errors';
import { liveUntrimmedIdSchema as id } from '../ids';

// Rooms whose presenter is made up. They speak a script, or a program that is written from an outline.

export const DIGITAL_HUMAN_MAX_TEXT_LENGTH = 4000;

/**
 * Includes the codes of ordinary live rooms, so a code added there is valid here without a change.
 */
export const digitalHumanErrorCodeSchema = z.enum([
  ...liveRoomErrorCodeSchema.options,
  'DIGITAL_HUMAN_CLOUD_UNAVAILABLE',
  'DIGITAL_HUMAN_OUTCOME_UNKNOWN',
  'DIGITAL_HUMAN_MODE_LOCKED',
  'DIGITAL_HUMAN_PROGRAM_NOT_READY',
  'DIGITAL_HUMAN_AI_UNAVAILABLE',
  'DIGITAL_HUMAN_REVIEW_REJECTED',
  'DIGITAL_HUMAN_PLAYBACK_UNAVAILABLE',
  'DIGITAL_HUMAN_LANGUAGE_UNSUPPORTED',
]);

export const digitalHumanLanguageSchema = z.enum([
  'zh-CN',
  'en-US',
  'ja-JP',
  'ko-KR',
  'en-AU',
  'id-ID',
  'ms-MY',
  'th-TH',
  'vi-VN',
  'fil-PH',
]);
export type DigitalHumanLanguage = z.infer<typeof digitalHumanLanguageSchema>;

/**
 * The Record type makes the compiler demand an entry for each language in the enum. At these rates
 * ten minutes come to 2200 characters in zh-CN and 7500 in en-US.
 */
export const digitalHumanLanguages: Record<
  DigitalHumanLanguage,
  { label: string; charactersPerMinute: number }
> = {
  'zh-CN': { label: '中文（普通话）', charactersPerMinute: 220 },
  'en-US': { label: '英语', charactersPerMinute: 750 },
  'ja-JP': { label: '日语', charactersPerMinute: 300 },
  'ko-KR': { label: '韩语', charactersPerMinute: 300 },
  'en-AU': { label: '英语（澳大利亚）', charactersPerMinute: 750 },
  'id-ID': { label: '印度尼西亚语', charactersPerMinute: 750 },
  'ms-MY': { label: '马来语', charactersPerMinute: 750 },
  'th-TH': { label: '泰语', charactersPerMinute: 600 },
  'vi-VN': { label: '越南语', charactersPerMinute: 750 },
  'fil-PH': { label: '菲律宾语', charactersPerMinute: 750 },
};

const USUAL_LANGUAGE = 'zh-CN';

/**
 * The default steps in for undefined, so the optional language of a configuration or a program can
 * be passed on as it is.
 */
export const digitalHumanCharactersPerMinute = (language: DigitalHumanLanguage = USUAL_LANGUAGE) =>
  digitalHumanLanguages[language].charactersPerMinute;

export const digitalHumanLanguageLabel = (language: DigitalHumanLanguage = USUAL_LANGUAGE) =>
  digitalHumanLanguages[language].label;

/**
 * The pattern is anchored at both ends, so plain http does not match.
 */
const secureUrlSchema = z.url({ protocol: /^https$/ });
const spokenTextSchema = trimmedText(1, DIGITAL_HUMAN_MAX_TEXT_LENGTH);

export const digitalHumanBroadcastModeSchema = z.enum(['script', 'outline']);

export const digitalHumanOutlineConfigurationSchema = z.strictObject({
  topic: trimmedText(1, 200),
  persona: trimmedText(1, 2000),
  outline: z.array(trimmedText(1, 300)).min(1).max(30),
  durationMinutes: z.int().min(1).max(120),
  commentRepliesEnabled: z.boolean().optional(),
});

/**
 * Text has a maximum but no minimum, so a pending segment may still be empty. Several segments can
 * share an outlineIndex: a program holds up to 600 of them, an outline no more than 30 points.
 */
export const digitalHumanProgramSegmentSchema = z.object({
  id: z.string().min(1).max(128),
  index: countSchema,
  outlineIndex: countSchema,
  title: z.string(),
  text: z.string().max(DIGITAL_HUMAN_MAX_TEXT_LENGTH),
  status: z.enum(['pending', 'generated', 'approved', 'rejected']),
  reviewIssues: z.array(z.string()),
  reviewWarnings: z.array(z.string()).optional(),
  approvedAt: utcDateTimeSchema.nullable(),
});

export const digitalHumanProgramSummarySchema = z.object({
  id: z.string(),
  status: z.enum(['generating', 'review', 'ready', 'failed']),
  totalSegments: countSchema,
  generatedSegments: countSchema,
  approvedSegments: countSchema,
  errorCode: z.string().nullable(),
});

/**
 * Adds the bulky parts to the summary, so a list of rooms need not carry them.
 */
export const digitalHumanProgramSchema = digitalHumanProgramSummarySchema.extend({
  language: digitalHumanLanguageSchema.optional(),
  configuration: digitalHumanOutlineConfigurationSchema,
  segments: z.array(digitalHumanProgramSegmentSchema).max(600),
  createdAt: utcDateTimeSchema,
  updatedAt: utcDateTimeSchema,
});
export const digitalHumanProgramResponseSchema = z.object({ program: digitalHumanProgramSchema.nullable() });

/**
 * currentSegmentIndex and completedSegments are required, while the estimated values are optional
 * extras. A program without segments cannot have a progress record, since totalSegments must be
 * positive.
 */
export const digitalHumanPlaybackProgressSchema = z.object({
  programId: z.string(),
  progressSource: z.enum(['callback', 'estimated']).optional(),
  estimatedCurrentSegmentIndex: countSchema.optional(),
  estimatedCompletedSegments: countSchema.optional(),
  elapsedSeconds: countSchema.optional(),
  estimatedDurationSeconds: positiveIntSchema.optional(),
  status: z.enum(['starting', 'playing', 'switching', 'completed', 'stopped', 'attention']),
  currentSegmentIndex: countSchema,
  completedSegments: countSchema,
  totalSegments: positiveIntSchema,
  manualInterrupt: z
    .object({
      available: z.boolean(),
      status: z.enum(['idle', 'waiting', 'playing']),
      pendingCount: countSchema,
    })
    .optional(),
  commentReply: z
    .object({
      status: z.enum(['idle', 'waiting', 'replying']),
      pendingCount: countSchema,
      currentComment: z.string().optional(),
    })
    .optional(),
});

/**
 * Three cases in one pattern: inner name endings such as printer.local, a colon as in the IPv6
 * host [::1], and hosts of digits and dots such as 10.0.0.5. The last one rules out public IPv4
 * addresses too.
 */
const PRIVATE_HOST = /\.(localhost|local|internal)$|:|^[\d.]+$/;

/** Another company's cloud fetches the picture: nothing secret may stand in its address, and no inner host. */
function isPublicAddress(address: string) {
  // The URL constructor throws on text it cannot read; asking canParse first turns that into a
  // plain refusal.
  const url = URL.canParse(address) ? new URL(address) : null;
  if (!url) return false;
  const host = url.hostname.toLowerCase();
  // The raw text is searched for ? and # because a bare "?" at the end leaves url.search empty. A
  // port of 443 counts as none, as the parser drops the default port of https; 8443 is refused.
  const hasMore = url.username || url.password || url.port || /[?#]/.test(address);
  // The dot is required because a bare name such as localhost slips past the pattern, which looks
  // for ".localhost".
  return !hasMore && host.includes('.') && !PRIVATE_HOST.test(host);
}

/**
 * Width and height are checked separately, so no ratio between them is enforced.
 */
export const digitalHumanBackgroundImageSchema = z.strictObject({
  url: secureUrlSchema
    .max(2048)
    .refine(
      isPublicAddress,
      'Background must use a public HTTPS image URL without credentials or query parameters',
    ),
  width: z.int().min(320).max(1920),
  height: z.int().min(320).max(1920),
});

/**
 * The script is required whatever the broadcast mode, and may be a hundred times longer than a
 * single interrupting text. For the picture, null and an absent key are both valid.
 */
export const digitalHumanConfigurationSchema = z.strictObject({
  backgroundImage: digitalHumanBackgroundImageSchema.nullish(),
  language: digitalHumanLanguageSchema.optional(),
  avatarKey: trimmedText(1, 256),
  timbreKey: trimmedText(1, 256),
  script: trimmedText(1, 400_000),
  speechSpeed: z.number().min(0.5).max(1.5),
  volume: z.int().min(0).max(200),
  /** How often the script is played. */
  cycleTimes: z.int().min(1).max(499),
});

const noMediaTestSchema = z.strictObject({ viewerUserIds: z.array(id).min(1).max(10) });

/**
 * Spread into create, update and the room itself, so the three stay alike. The schema does not
 * demand an outline when the mode is "outline".
 */
const broadcast = {
  broadcastMode: digitalHumanBroadcastModeSchema.optional(),
  outlineConfiguration: digitalHumanOutlineConfigurationSchema.optional(),
};

/**
 * There is no version yet, as there is no room to compare it with.
 */
export const digitalHumanCreateRequestSchema = z.strictObject({
  idempotencyKey: z.uuid(),
  title: trimmedText(1, 100),
  hostDisplayName: trimmedText(1, 50),
  hostAvatarUrl: secureUrlSchema.nullable(),
  configuration: digitalHumanConfigurationSchema,
  ...broadcast,
  noMediaTest: noMediaTestSchema.optional(),
});

export const digitalHumanCommandSchema = z.strictObject({
  idempotencyKey: z.uuid(),
  /** Of the room, as the sender last read it. */
  version: positiveIntSchema,
});
/**
 * The configuration is replaced as a whole: to change the volume, a client has to send the keys,
 * the script and the other required values again.
 */
export const digitalHumanUpdateRequestSchema = digitalHumanCommandSchema.extend({
  configuration: digitalHumanConfigurationSchema,
  ...broadcast,
});
export const digitalHumanInterruptRequestSchema = digitalHumanCommandSchema.extend({
  text: spokenTextSchema,
});
export const digitalHumanProgramRegenerateRequestSchema = digitalHumanCommandSchema.extend({
  programId: z.string().min(1).max(128),
});
/**
 * Takes programId from the regenerate request. The text is optional with either action.
 */
export const digitalHumanProgramReviewRequestSchema = digitalHumanProgramRegenerateRequestSchema.extend({
  action: z.enum(['approve', 'reject']),
  text: spokenTextSchema.optional(),
});

/**
 * roomId and sessionId have to be present but may be null, which lets a draft without a live room
 * fit. Times such as startedAt follow the same rule.
 */
export const digitalHumanRoomSchema = z.object({
  id,
  title: z.string(),
  hostUserId: id,
  hostDisplayName: z.string(),
  hostAvatarUrl: secureUrlSchema.nullable(),
  configuration: digitalHumanConfigurationSchema,
  ...broadcast,
  program: digitalHumanProgramSummarySchema.nullish(),
  playback: digitalHumanPlaybackProgressSchema.optional(),
  noMediaTest: noMediaTestSchema.optional(),
  status: z.enum(['draft', 'starting', 'live', 'stopping', 'stopped', 'failed', 'attention']),
  version: positiveIntSchema,
  roomId: id.nullable(),
  sessionId: id.nullable(),
  lastErrorCode: z.string().nullable(),
  createdAt: utcDateTimeSchema,
  updatedAt: utcDateTimeSchema,
  startedAt: utcDateTimeSchema.nullable(),
});
export type DigitalHumanRoom = z.infer<typeof digitalHumanRoomSchema>;

/**
 * An empty query gives page 1 with 20 rooms. At the limits of both values a client can reach
 * 500,000 rooms.
 */
export const digitalHumanListQuerySchema = z.strictObject({
  page: numberLikeSchema.int().min(1).max(10_000).default(1),
  perPage: numberLikeSchema.int().min(1).max(50).default(20),
});

/**
 * The optional flags can be missing, so a client has to treat undefined as a case of its own.
 */
export const digitalHumanListResponseSchema = z.object({
  available: z.boolean(),
  noMediaTestAvailable: z.boolean().optional(),
  outlineGenerationAvailable: z.boolean().optional(),
  outlinePlaybackAvailable: z.boolean().optional(),
  commentRepliesAvailable: z.boolean().optional(),
  items: z.array(digitalHumanRoomSchema),
  total: countSchema,
  liveCount: countSchema,
});

/**
 * For the check at the end of the file, missing languages and an empty list differ. Missing ones
 * become zh-CN, so that language is supported and en-US is not; an empty list supports nothing.
 */
const voiceSchema = z.object({
  key: z.string(),
  name: z.string(),
  sampleUrl: secureUrlSchema.nullable(),
  languages: z.array(digitalHumanLanguageSchema).optional(),
});

export const digitalHumanCatalogSchema = z.object({
  avatars: z.array(z.object({ key: z.string(), name: z.string(), imageUrl: secureUrlSchema.nullable() })),
  voices: z.array(voiceSchema),
});

/** A voice that names no languages speaks Mandarin. */
export const digitalHumanVoiceSupportsLanguage = (
  { languages = [USUAL_LANGUAGE] }: Pick<z.infer<typeof voiceSchema>, 'languages'>,
  language: DigitalHumanLanguage = USUAL_LANGUAGE,
) => languages.includes(language);
