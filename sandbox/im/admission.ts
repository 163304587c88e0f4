/*
 * Decides who may join, read and write in conversations. Other code grants access first, to a pair
 * or to a group; joining and the two checks then consult those grants and throw a refusal when one
 * is missing. The state lives in two shelves of the store, and blocks between people are looked up
 * separately at each attempt to write.
 */
import { IM_CODE, type ImConversation } from '@orlavo/shared-types/im';
import { forbidden, RelayRefusal } from '../relay/refusal';
import { interactionState } from '../safety/blocks';
import { type Store, shelf } from '../store';

/**
 * Being admitted permits joining, being a member permits reading. The sets are separate, so
 * somebody can be admitted without having joined, or muted without being a member.
 */
interface Group {
  admitted: Set<string>;
  members: Set<string>;
  muted: Set<string>;
}

const pairs = shelf(() => new Set<string>());
const groups = shelf(() => new Map<string, Group>());

/**
 * Sorting gives both directions one key: "b" with "a" and "a" with "b" are both "a b".
 */
export const pairKey = (oneId: string, otherId: string) => [oneId, otherId].sort().join(' ');

/** Lets two people write to each other. A route grants it: a consultation, a direct conversation. */
export function admitPair(store: Store, oneId: string, otherId: string) {
  store.get(pairs).add(pairKey(oneId, otherId));
}

/**
 * Creates the group if it is new, so it serves the functions that grant or mute. Lookups that must
 * not bring a group into being read the shelf directly.
 */
function groupOf(store: Store, groupId: string): Group {
  const group = store.get(groups).get(groupId) ?? {
    admitted: new Set(),
    members: new Set(),
    muted: new Set(),
  };
  store.get(groups).set(groupId, group);
  return group;
}

/** Lets somebody join the group, which exists from then on. */
export function admitToGroup(store: Store, groupId: string, personId: string) {
  groupOf(store, groupId).admitted.add(personId);
}

/** Makes somebody a member without their joining. */
export function addToGroup(store: Store, groupId: string, personId: string) {
  admitToGroup(store, groupId, personId);
  groupOf(store, groupId).members.add(personId);
}

/**
 * Takes the admission as well, so coming back needs a new one. The mute stays, and an unknown
 * group is left alone.
 */
export function expelFromGroup(store: Store, groupId: string, personId: string) {
  const group = store.get(groups).get(groupId);
  group?.admitted.delete(personId);
  group?.members.delete(personId);
}

/** A mute outlasts leaving and joining again. */
export function setMutedInGroup(store: Store, groupId: string, personId: string, isMuted: boolean) {
  const { muted } = groupOf(store, groupId);
  if (isMuted) muted.add(personId);
  else muted.delete(personId);
}

export function closeGroup(store: Store, groupId: string) {
  // Admissions and mutes go too: a group admitted to later under this id starts empty.
  store.get(groups).delete(groupId);
}

/**
 * A copy, so a caller may loop over it while people join or leave. Empty for an unknown group.
 */
export const membersOf = (store: Store, groupId: string) => [
  ...(store.get(groups).get(groupId)?.members ?? []),
];

export function joinGroup(store: Store, groupId: string, personId: string) {
  const group = store.get(groups).get(groupId);
  // An unknown group gets the same answer as a missing admission.
  if (!group?.admitted.has(personId)) throw forbidden('You are not admitted to this group');
  if (group.members.has(personId))
    throw new RelayRefusal(IM_CODE.alreadyInGroup, 'You are in this group already');
  group.members.add(personId);
}

const notInGroup = () => new RelayRefusal(IM_CODE.notInGroup, 'You are not in this group');

export function quitGroup(store: Store, groupId: string, personId: string) {
  // `delete` returns false for somebody who was not a member. The admission remains, so they can
  // join again by themselves.
  if (!store.get(groups).get(groupId)?.members.delete(personId)) throw notInGroup();
}

/** What two people have written to each other stays theirs, also after a block. */
export function checkMayRead(
  store: Store,
  personId: string,
  { conversationId, conversationType }: ImConversation,
) {
  // Only groups are checked; a conversation between two people passes here.
  if (conversationType === 'group' && !membersOf(store, conversationId).includes(personId))
    throw notInGroup();
}

export function checkMayWrite(store: Store, personId: string, conversation: ImConversation) {
  const { conversationId, conversationType } = conversation;
  // Comes first, so an outsider hears that they are not in the group. It also means that `groupOf`
  // below finds an existing group and creates none.
  checkMayRead(store, personId, conversation);
  if (conversationType === 'group') {
    if (groupOf(store, conversationId).muted.has(personId)) throw forbidden('You are muted in this group');
  } else if (!store.get(pairs).has(pairKey(personId, conversationId))) {
    // Between two people the conversation id is the id of the other person, which is why it can
    // form the pair's key.
    throw forbidden('You cannot write to this person');
  } else if (interactionState(store, personId, conversationId) !== 'none') {
    // Reached only by an admitted pair, so people without admission get the refusal above even if
    // there is a block.
    throw new RelayRefusal(IM_CODE.blocked, 'One of you has blocked the other');
  }
}
