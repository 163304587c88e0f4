import { buildSettings } from '../build-settings';

export const hostsIn = (list: string): string[] =>
  list
    .split(',')
    .map((host) => host.trim())
    .filter(Boolean);

/** The hosts of our own web site. Its codes sign somebody in there, and its pages learn who has opened them. */
export const WEB_LOGIN_QR_HOSTS = hostsIn(buildSettings.webLoginHosts);
