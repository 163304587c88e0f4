/*
 * Groups three catalogues into one object, each under its own name and by reference, so a path
 * such as common.cancel works unchanged inside it.
 */
import { auth } from './auth';
import { common } from './common';
import { navigation } from './navigation';

export const firstVisit = { auth, common, navigation };
