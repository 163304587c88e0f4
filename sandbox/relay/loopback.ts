import type { LinkSignal } from '@orlavo/shared-types/relay';

/** Nothing but UDP candidates pass, and they point at this machine. Leaving out the others would not keep media here. */
export function keepOnLoopback(signal: LinkSignal): LinkSignal | undefined {
  if ('sdp' in signal) return { ...signal, sdp: signal.sdp.replace(/^a=candidate:.*\r?\n/gm, '') };
  if (signal.type !== 'candidate') return signal;
  const [foundation, component, protocol, priority, , ...rest] = signal.candidate.split(' ');
  if (protocol?.toLowerCase() !== 'udp') return undefined;
  return {
    ...signal,
    candidate: [foundation, component, protocol, priority, '127.0.0.1', ...rest].join(' '),
  };
}
