/*
 * Gives the marketing schemas one shared rule for identifiers such as request ids.
 */
import { trimmedText } from '../common';

export const identifierSchema = trimmedText(1, 200);
