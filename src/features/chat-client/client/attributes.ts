/*
 * Names the attributes that travel with a message and reads them back, checked against their
 * schemas. The binding, direct and context readers give undefined for what is missing or
 * malformed, so a caller can test the result instead of catching errors. Attributes that claim
 * both domains yield no paid binding, however valid it is by itself.
 */
import { tencentDirectMessageAttributesSchema } from '@orlavo/shared-types/direct-message';
import {
  MASTER_CHAT_MESSAGE_CONTEXT_ATTRIBUTE_KEY,
  masterChatMessageContextSchema,
  TENCENT_MASTER_CHAT_MESSAGE_BINDING_ATTRIBUTE_KEY,
  tencentMasterChatMessageBindingSchema,
} from '@orlavo/shared-types/master-chat';

export type Attributes = Record<string, unknown>;

export const MASTER_CHAT_LOCAL_FAILURE_ATTRIBUTE_KEY = 'orlavoLocalFailure';
export const MASTER_CHAT_LOCAL_FAILURE_CLIENT_MESSAGE_ID_ATTRIBUTE_KEY = 'orlavoLocalFailureClientMessageId';
export const MASTER_CHAT_LOCAL_FAILURE_ERROR_CODE_ATTRIBUTE_KEY = 'orlavoLocalFailureErrorCode';
export const DIRECT_LOCAL_CONVERSATION_ATTRIBUTE_KEY = 'directMessageLocalConversationKey';
/** True on a message for which no notification is to be shown. */
export const SUPPRESS_PUSH_ATTRIBUTE_KEY = 'em_ignore_notification';

/** A message that claims to be a consultation's and a direct one is neither. */
export const claimsBothDomains = (attributes: Attributes) =>
  Object.hasOwn(attributes, TENCENT_MASTER_CHAT_MESSAGE_BINDING_ATTRIBUTE_KEY) &&
  Object.hasOwn(attributes, 'directMessageVersion');

export const readPaidAttribute = (attributes: Attributes) =>
  claimsBothDomains(attributes)
    ? undefined
    : tencentMasterChatMessageBindingSchema.safeParse(
        attributes[TENCENT_MASTER_CHAT_MESSAGE_BINDING_ATTRIBUTE_KEY],
      ).data;

export const readDirectAttributes = (attributes: Attributes) =>
  tencentDirectMessageAttributesSchema.safeParse(attributes).data;

/**
 * Compares with `true` itself, so a 1 or the string "true" marks no failure.
 */
export const isLocalFailure = (attributes: Attributes) =>
  attributes[MASTER_CHAT_LOCAL_FAILURE_ATTRIBUTE_KEY] === true;

export function readContext(attributes: Attributes) {
  const value = attributes[MASTER_CHAT_MESSAGE_CONTEXT_ATTRIBUTE_KEY];
  if (value === undefined) return undefined;
  try {
    // Takes the JSON string that sending writes, and an object as well. Broken JSON and a wrong
    // shape both end in the `catch`, so a bad context costs the context and not the message.
    return masterChatMessageContextSchema.parse(typeof value === 'string' ? JSON.parse(value) : value);
  } catch {
    return undefined;
  }
}
