/*
 * Sends live captions to members of hub rooms who have started a task for them. A start operation
 * files the task under its `robotId`; from then on spoken lines in its room are pushed to the
 * member who started it, as numbered events that go through `tell`. The stop operation, a member's
 * leaving and the room's end all come together in `stop`, which takes the task out of the shared
 * map and says so.
 */
import { LIVE_CAPTION_EVENTS, type SpokenLine } from '@orlavo/shared-types/relay';
import { z } from 'zod';
import { lineSpoken } from '../cast/speech';
import type { Sandbox } from '../domain';
import { newId } from '../people/people';
import { operation } from '../relay/operations';
import { shelf } from '../store';
import { hubRoomEnded, hubRooms, type Member, managedRoom, memberGone } from './room';
import { pushToMember } from './tell';

/**
 * The wait between the first half of a line and the whole of it.
 */
const SETTLES_AFTER_MS = 800;

/**
 * A task follows exactly one speaker, and translates into eight languages at most.
 */
const taskSchema = z.object({
  robotId: z.string(),
  sourceLanguage: z.string(),
  userIds: z.array(z.string()).length(1),
  translationLanguages: z.array(z.string()).max(8),
  ownership: z.looseObject({ roomId: z.string(), nativeGeneration: z.string() }),
});

interface Task extends z.infer<typeof taskSchema> {
  /**
   * Found once, at the start: the window of this member is where the task's events go.
   */
  member: Member;
  /**
   * Number of the latest event, 0 before 'started'.
   */
  lastEvent: number;
}

const tasks = shelf(() => new Map<string, Task>());

/** Real speech is not transcribed: the words come from those who are played, or from a switch. */
export default function transcriptRoutes({ store, clock }: Sandbox) {
  // The number goes up even when the push finds no open window. One line from start to stop gives
  // 1 'started', 2 the half, 3 the whole, 4 'stopped'.
  function tell(task: Task, type: string, more: object = {}) {
    const { robotId, ownership, member } = task;
    const { roomId, nativeGeneration } = ownership;
    const eventSequence = ++task.lastEvent;
    pushToMember(store, member, LIVE_CAPTION_EVENTS, {
      type,
      roomId,
      robotId,
      nativeGeneration,
      eventSequence,
      ...more,
    });
  }

  function stop(task: Task) {
    // `delete` is false for a task already gone, so 'stopped' is not told twice.
    if (store.get(tasks).delete(task.robotId)) tell(task, 'stopped');
  }

  // Tags are matched by their first part: 'en' finds a translation under 'en-US'. Failing that, a
  // line already in the language stays as it is, and another gets a mark, such as '[fr] Hello'.
  const translate = (line: SpokenLine, language: string) =>
    Object.entries(line.translations).find(([tag]) => tag.split('-')[0] === language)?.[1] ??
    (line.language.split('-')[0] === language ? line.text : `[${language}] ${line.text}`);

  operation(store, 'live.startTranscriber', taskSchema, ({ person }, task) => {
    const room = managedRoom(store, person, task.ownership.roomId);
    const member = room.members.get(person.id);
    // A second start under a running `robotId` is passed over, which keeps the first task and its
    // numbering.
    if (!member || store.get(tasks).has(task.robotId)) return;
    const started: Task = { ...task, member, lastEvent: 0 };
    store.get(tasks).set(task.robotId, started);
    tell(started, 'started');
  });

  operation(store, 'live.stopTranscriber', z.object({ robotId: z.string() }), ({ person }, { robotId }) => {
    // An unknown task, or one that somebody else started, is left alone without an error.
    const task = store.get(tasks).get(robotId);
    if (task?.member.person === person) stop(task);
  });

  // A line comes twice, as a transcriber sends it: its beginning, and then the whole.
  lineSpoken.on(store, ({ channel, person, line }) => {
    if (!store.get(hubRooms).has(channel)) return;
    // Both tellings share this id and timestamp, by which the whole line can take the place of its
    // beginning.
    const segmentId = newId();
    const timestamp = clock.now();
    const tellAll = (sourceText: string, isCompleted: boolean) => {
      // The tasks are looked up at each telling: one started during the wait gets just the whole
      // line, one stopped gets no more.
      for (const task of store.get(tasks).values()) {
        if (task.ownership.roomId !== channel || !task.userIds.includes(person.id)) continue;
        const translationTexts = Object.fromEntries(
          isCompleted
            ? task.translationLanguages.map((language) => [language, translate(line, language)])
            : [],
        );
        const words = {
          speakerUserId: person.id,
          segmentId,
          sourceText,
          translationTexts,
          timestamp,
          isCompleted,
        };
        tell(task, 'message', words);
      }
    };
    // The half is rounded up, 'hello' giving 'hel', and carries no translations yet.
    tellAll(line.text.slice(0, Math.ceil(line.text.length / 2)), false);
    clock.after(SETTLES_AFTER_MS, () => tellAll(line.text, true));
  });

  const stopWhere = (matches: (task: Task) => boolean) => {
    // `stop` deletes from the map being walked, which a JavaScript Map allows.
    for (const task of store.get(tasks).values()) if (matches(task)) stop(task);
  };
  memberGone.on(store, ({ person }) => stopWhere(({ member }) => member.person === person));
  hubRoomEnded.on(store, ({ info }) => stopWhere(({ ownership }) => ownership.roomId === info.liveID));
}
