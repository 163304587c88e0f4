import { z } from 'zod';

export const CHANNEL_EVENTS = 'channel.events';
export const LEVEL_EVERY_MS = 500;

const channel = z.string().min(1).max(200);
const level = z.number().int().min(0).max(255);
const tracksSchema = z.object({ audio: z.boolean(), video: z.boolean() });

const signalSchema = z.discriminatedUnion('type', [
  z.object({ type: z.enum(['offer', 'answer']), sdp: z.string() }),
  z.object({ type: z.literal('candidate'), candidate: z.string(), sdpMid: z.string().nullable() }),
  /** Asks for a new link in place of this one. */
  z.object({ type: z.literal('failed') }),
]);

/** After a lost socket. It never takes the place from another window. */
const resume = z.boolean().optional();

export const channelLeaveSchema = z.object({ channel });
/** Without a token, it is the person who is logged in that joins. */
export const channelJoinSchema = z.object({ channel, token: z.string().optional(), resume });
export const channelPublishSchema = tracksSchema.extend({ channel });
export const channelSignalSchema = z.object({ channel, link: z.number(), signal: signalSchema });
export const channelLevelSchema = z.object({ channel, level });
export const callJoinSchema = z.object({
  sdkAppId: z.number(),
  userId: z.string(),
  userSig: z.string(),
  roomId: channel,
  resume,
});

/** `audio` and `video` say what a member publishes and is allowed to. Nothing else of theirs is played. */
const memberSchema = tracksSchema.extend({
  userId: z.string(),
  /** Their number in a party room or a call, else 0. */
  uid: z.number(),
  /** Another than the listener's where two channels are joined. */
  channel,
  /** A seeded person has no browser: the listener paints and voices them. */
  cast: z.object({ avatarUrl: z.string().nullable(), voice: z.enum(['low', 'high']) }).optional(),
});

const spokenLineSchema = z.object({
  text: z.string(),
  language: z.string(),
  translations: z.record(z.string(), z.string()),
  lengthMs: z.number(),
});

export const channelEventSchema = z.discriminatedUnion('type', [
  z.object({
    type: z.literal('state'),
    channel,
    self: memberSchema,
    others: z.array(memberSchema),
    links: z.array(z.object({ id: z.number(), userId: z.string(), offers: z.boolean() })),
  }),
  z.object({ type: z.literal('signal'), channel, link: z.number(), signal: signalSchema }),
  z.object({ type: z.literal('level'), channel, userId: z.string(), level }),
  z.object({ type: z.literal('line'), channel, userId: z.string(), line: spokenLineSchema }),
  z.object({
    type: z.literal('data'),
    channel,
    packet: z.object({ userId: z.string(), cmdId: z.number(), data: z.array(z.number()) }),
  }),
  z.object({ type: z.literal('expelled'), channel, reason: z.enum(['kicked', 'removed', 'closed']) }),
]);

export type Tracks = z.infer<typeof tracksSchema>;
export type LinkSignal = z.infer<typeof signalSchema>;
export type ChannelMember = z.infer<typeof memberSchema>;
export type SpokenLine = z.infer<typeof spokenLineSchema>;
export type ChannelEvent = z.infer<typeof channelEventSchema>;
export type ChannelState = Extract<ChannelEvent, { type: 'state' }>;
export type DataPacket = Extract<ChannelEvent, { type: 'data' }>['packet'];
export type ExpelReason = Extract<ChannelEvent, { type: 'expelled' }>['reason'];
