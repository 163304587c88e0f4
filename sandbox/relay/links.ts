/*
 * Decides which members exchange media directly and carries the signals between the two ends of
 * each link. `relink` derives the links afresh from who is present and who publishes, keeps the
 * ones that still hold, and sends a member their view only if it changed. `passSignal` looks a
 * link up by its id and hands the signal to the other end. A failed link is removed and goes
 * through `relink` again, so a pair that still needs one gets a new id.
 */
import type { LinkSignal } from '@orlavo/shared-types/relay';
import { type Store, shelf } from '../store';
import { keepOnLoopback } from './loopback';
import { describeMember, isPublishing, type Member, members, neighboursOf, tellMember } from './members';
import { forbidden } from './refusal';

/** Two browsers that exchange sound and picture. */
interface Link {
  id: number;
  /**
   * The one whose person id sorts first as a string, so both ends agree on who offers.
   */
  offerer: Member;
  answerer: Member;
}

/**
 * `lastId` only grows, so a late signal for a removed link can't reach its successor.
 */
export const linking = shelf(() => ({ links: [] as Link[], lastId: 0, isLoopbackOnly: false }));
const lastTold = shelf(() => new WeakMap<Member, string>());

const peerOn = ({ offerer, answerer }: Link, member: Member) =>
  member === offerer ? answerer : member === answerer ? offerer : undefined;

/**
 * One publisher is enough, while two who only listen get no link.
 */
const needsLink = (one: Member, other: Member) =>
  !one.connection.isCast && !other.connection.isCast && (isPublishing(one) || isPublishing(other));

/** After any change: links those who need it, and tells everybody for whom something is different. */
export function relink(store: Store) {
  const state = store.get(linking);
  const present = [...store.get(members)];
  // Each pair turns up from both sides, and the id comparison keeps one: of "a" and "b", only "a"
  // offers. An existing link is found by the identity of its members and keeps its id.
  state.links = present.flatMap((offerer) =>
    neighboursOf(store, offerer)
      .filter((answerer) => offerer.person.id < answerer.person.id && needsLink(offerer, answerer))
      .map(
        (answerer) =>
          state.links.find((link) => peerOn(link, offerer) === answerer) ?? {
            id: ++state.lastId,
            offerer,
            answerer,
          },
      ),
  );

  // Members of a joined channel are shown only while they publish, those of the same channel in
  // any case.
  for (const member of present) {
    const view = {
      self: describeMember(member),
      others: neighboursOf(store, member)
        .filter((other) => other.channel === member.channel || isPublishing(other))
        .map(describeMember),
      links: state.links.flatMap((link) => {
        const peer = peerOn(link, member);
        return peer ? [{ id: link.id, userId: peer.person.id, offers: link.offerer === member }] : [];
      }),
    };
    const text = JSON.stringify(view);
    // Compared as text, so a member for whom nothing changed hears nothing.
    if (store.get(lastTold).get(member) !== text) tellMember(member, { type: 'state', ...view });
    store.get(lastTold).set(member, text);
  }
}

export function passSignal(store: Store, sender: Member, linkId: number, signal: LinkSignal) {
  const state = store.get(linking);
  const link = state.links.find(({ id }) => id === linkId);
  const peer = link && peerOn(link, sender);
  // An unknown id and a link between two others get the same refusal.
  if (!peer) throw forbidden('No such link of yours');
  if (signal.type === 'failed') {
    // If link 4 fails and 4 was the last id, the pair comes back as link 5 and both are told.
    state.links = state.links.filter((other) => other !== link);
    return relink(store);
  }
  const passed = state.isLoopbackOnly ? keepOnLoopback(signal) : signal;
  // On loopback only, a candidate that isn't UDP comes back as undefined and is dropped silently.
  if (passed) tellMember(peer, { type: 'signal', link: linkId, signal: passed });
}
