import { z } from 'zod';
import { trimmedText } from '../common';

const SAFE_ID = /^[A-Za-z0-9_-]{1,128}$/;

/** Names a room, a session, an operation or a command. Safe within a path. */
export const liveIdSchema = z.string().trim().regex(SAFE_ID);
export const liveUntrimmedIdSchema = z.string().regex(SAFE_ID);

/** An id of which only the length is known. */
export const liveTextIdSchema = trimmedText(1, 128);
export const liveUntrimmedTextIdSchema = z.string().min(1).max(128);
