/*
 * Checks caption messages and the room's caption state against their schemas, through a table of
 * cases for checkRecords. The message rows vary a shared valid base by spreading it and changing a
 * field, so a refusal can be traced to that one change.
 */
import { describe } from 'vitest';
import { checkRecords } from '../testing/check-records';
import { liveCaptionRoomStateSchema, tencentLiveCaptionEnvelopeSchema } from '.';

/**
 * Valid as it stands, with translations for just two of the languages and none for the others.
 */
const segment = {
  v: 1,
  kind: 'segment',
  liveId: 'l1',
  taskId: 't1',
  segmentId: 's1',
  speakerUserId: 'u1',
  speakerName: 'Mali',
  sourceLanguage: 'th-TH',
  sourceText: 'สวัสดี',
  translations: { 'en-US': 'Hello', 'zh-CN': '你好' },
  timestamp: 1,
  isCompleted: false,
};
/**
 * Not a complete message: a row has to add the action and the fields that belong to it.
 */
const control = { v: 1, kind: 'control', liveId: 'l1', sentAt: 1 };
/**
 * Listed twice in the last row, it gives two speakers but one distinct speakerRtcUid, which
 * triggers the uniqueness issue.
 */
const speaker = { speakerRtcUid: 7, streamUid: null, sourceLanguage: 'th-TH', status: 'active' };

describe('caption records', () => {
  checkRecords([
    ['a sentence in some of the languages', tencentLiveCaptionEnvelopeSchema, segment, 'accepted'],
    [
      'a translation into an unknown language',
      tencentLiveCaptionEnvelopeSchema,
      { ...segment, translations: { 'fr-FR': 'Bonjour' } },
      'refused',
    ],
    ['a blank sentence', tencentLiveCaptionEnvelopeSchema, { ...segment, sourceText: '  ' }, 'refused'],
    [
      'the state with a user',
      tencentLiveCaptionEnvelopeSchema,
      { ...control, action: 'state', enabled: true, revision: 1, userId: 'u1' },
      'refused',
    ],
    [
      'a question for the state',
      tencentLiveCaptionEnvelopeSchema,
      { ...control, action: 'request-state', userId: 'u1' },
      'accepted',
    ],
    [
      'a speaker who is there twice',
      liveCaptionRoomStateSchema,
      { enabled: true, revision: 0, targetLanguages: [], speakers: [speaker, speaker] },
      { issues: [['speakers', 'Caption speaker identities must be unique']] },
    ],
  ]);
});
