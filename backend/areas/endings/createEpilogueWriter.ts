/*
 * Writes the epilogue when a story room reaches its end and streams it to the room as socket
 * events. `write` takes the epilogue linked to the message or creates one for the chosen ending,
 * streams the text, then stores the record and links it to the message. `rewrite` starts this
 * again for a message whose epilogue has no text, and `stop` aborts it. They share a map of
 * running writes by room id. `isLastScene` tells separately whether an answer ends the story.
 */
import { setTimeout as wait } from "node:timers/promises";
import { sum } from "es-toolkit";
import type { Namespace } from "socket.io";
import type { ChatMessage } from "@/features/storyChat/records";
import { findScene } from "../../answers/scenes";
import { sendToRoom } from "../../core/sendToRoom";
import { spreadEvenly } from "../../core/spreadEvenly";
import { createRandom } from "../../covers/random";
import type { StoryWords } from "../../seed/stories/StoryWords";
import type { World } from "../../world";
import { createPublishedTexts } from "../builder/drafts";
import { failure, success } from "../chats/requests";
import { streamText } from "../chats/streamText";
import { getRoomSnapshot } from "../content/versions";
import type { ChatRoom } from "../storyChat/createChats";
import { describeEndings, type Ending } from "./describeEndings";
import {
  createEpilogue,
  createEpilogues,
  presentMessage,
  reviewEpilogue,
  type StoredEpilogue,
} from "./epilogues";

/** Chances of a story's endings when the user has followed no hint. */
const CHANCES = [34, 30, 22, 14];

/**
 * With three endings the chances are 34, 30 and 22, so the draw lies between 0 and 86. A draw of
 * 50 leaves 16 after the first ending and -14 after the second, which is picked. An ending beyond
 * the fourth adds no chance, and an empty list gives undefined.
 */
function pickEnding(endings: Ending[], seed: string) {
  const chances = CHANCES.slice(0, endings.length);
  let rest = createRandom(seed).between(0, sum(chances));
  return endings.find((_ending, index) => {
    rest -= chances[index] ?? 0;
    return rest < 0;
  });
}

/** Chooses the ending whose hint the user followed last, else a random one. */
async function createRoomEpilogue(world: World, room: ChatRoom) {
  const { story, userId, baseSetId, messages, _id } = room;
  const snapshotId = getRoomSnapshot(room);
  const endings = await describeEndings(story, snapshotId, baseSetId);
  // When a message matches several hints, the ending that comes last in the story wins.
  const findByHint = (message: string) => endings.findLast(({ pattern }) => pattern.test(message));
  const last = messages.findLast(({ role, content }) => role === "user" && findByHint(content));
  const ending = last ? findByHint(last.content) : pickEnding(endings, `${_id} ${messages.length}`);
  if (!ending) return undefined;
  const stats = messages.at(-1)?.parameterSnapshots;
  // Stories without a published text count as seeded. Their number of earlier readers starts at a
  // figure for the rarity, such as 4 for SR, instead of 0.
  const isSeeded = !world.part(createPublishedTexts).has(story._id);
  const before = world.part(createEpilogues).countBefore(userId, ending, isSeeded);
  return {
    ending,
    epilogue: createEpilogue({ userId, storyId: story._id, snapshotId, baseSetId, ending, stats, before }),
  };
}

const THINKING_MS = 1500;
/** Epilogues stream slower than answers, since users are still reading the last scene. */
const SPEED_RATIO = 0.5;

/** Writes epilogues, one at a time in each room. */
export function createEpilogueWriter(namespace: Namespace, world: World) {
  const epilogues = world.part(createEpilogues);
  const running = new Map<string, AbortController>();
  const willFail = spreadEvenly(() => world.operator.state.answers.failedEpilogues);

  async function findOrCreateEpilogue(room: ChatRoom, message: ChatMessage) {
    // A message that already has an epilogue keeps it, with its id and its place among the
    // readers. The ending is looked up in the version the epilogue was made from, not in the
    // room's current one.
    const epilogue = epilogues.get(message.endingInfo?.epilogue?._id ?? "");
    if (!epilogue) return createRoomEpilogue(world, room);
    const endings = await describeEndings(room.story, epilogue.snapshotId, epilogue.baseSetId);
    const ending = endings.find(({ baseEndingId }) => baseEndingId === epilogue.baseEndingId);
    return ending && { ending, epilogue };
  }

  function save(room: ChatRoom, message: ChatMessage, epilogue: StoredEpilogue) {
    epilogues.add(epilogue);
    // `rewrite` depends on this link, so it is set for failed epilogues as well.
    message.endingInfo = { isReached: true, epilogue: { _id: epilogue._id } };
    room.endingName = epilogue.title;
    // Remove the other versions of this answer.
    room.messages = room.messages.filter(
      (stored) => stored === message || stored.parentTurnId !== message.parentTurnId,
    );
  }

  async function write(room: ChatRoom, message: ChatMessage) {
    // Each write has its own controller, which `stop` reaches through the map.
    const stop = new AbortController();
    running.set(room._id, stop);
    const { signal } = stop;
    const { speed } = world.operator.state.answers;
    const send = (event: string, ack: object) => sendToRoom(namespace, room._id, event, ack);
    const sendFailure = () =>
      send("epilogueGenerationError", {
        ...failure(500, "에필로그를 쓰지 못했어요"),
        data: presentMessage(world, message),
      });
    try {
      send("epilogueLoading", success());
      const found = await findOrCreateEpilogue(room, message);
      // An abort makes the wait reject. The rejection is swallowed here, and the check below ends
      // the write without an error event.
      await wait(THINKING_MS / speed, undefined, { signal }).catch(() => {});
      if (!found || signal.aborted) return;
      const { ending, epilogue } = found;
      const fails = willFail();
      // A planned failure still streams the first 60 characters, so the room sees the text break
      // off before the error arrives.
      const content = await streamText({
        text: fails ? ending.epilogue.slice(0, 60) : ending.epilogue,
        speed: speed * SPEED_RATIO,
        signal,
        onChunk: (soFar) => send("epilogueGenerating", success({ title: ending.name, content: soFar })),
      });
      await reviewEpilogue(room.story, epilogue);
      // The answer was regenerated or deleted meanwhile.
      if (signal.aborted || !room.messages.includes(message)) return;
      // Nothing is awaited from here to `save`, so the checks above still hold when the record is
      // stored.
      epilogue.content = fails ? "" : content;
      epilogue.isEpilogueGenerationError = fails;
      // A failed epilogue is saved too, with empty content, so that `rewrite` finds the same
      // record and fills it in.
      save(room, message, epilogue);
      if (fails) return sendFailure();
      // Comes after the return for failures, so an epilogue without a text doesn't mark the story
      // as having something new.
      world.newlyCollected.add(`${room.userId} endings ${room.story._id}`);
      send("epilogueGenerated", success(presentMessage(world, message)));
    } catch (error) {
      // Reached by unexpected errors, such as a story that can't be loaded. Planned failures have
      // returned above.
      console.error(error);
      sendFailure();
    } finally {
      // A later write may have taken over the room's entry. Deleting that one would put it out of
      // reach of `stop`.
      if (running.get(room._id) === stop) running.delete(room._id);
    }
  }

  return {
    write,
    stop: (roomId: string) => running.get(roomId)?.abort(),
    /** Free of charge. Does nothing while the epilogue is being written or when it has a text. */
    rewrite(room: ChatRoom, messageId?: string) {
      const message = room.messages.find(({ _id }) => _id === messageId);
      if (!message?.endingInfo?.isReached) return false;
      const epilogue = epilogues.get(message.endingInfo.epilogue?._id ?? "");
      // The write isn't awaited, since its outcome reaches the room as events. Empty content, as
      // after a failure, is what allows another attempt.
      if (!running.has(room._id) && !epilogue?.content) void write(room, message);
      // True means that the message has a reached ending, not that writing has started.
      return true;
    },
  };
}

/** Whether an answer contains the story's last scene. Other versions of the same answer don't count as earlier ones. */
export function isLastScene(
  words: StoryWords,
  room: Pick<ChatRoom, "messages">,
  text: string,
  parentTurnId?: string,
) {
  const told = room.messages
    .filter((message) => message.role === "assistant" && message.parentTurnId !== parentTurnId)
    .map(({ content }) => content)
    .join("\n\n");
  // The last scene of the last act. Without one, no answer ends the story.
  const last = words.acts.at(-1)?.at(-1);
  // A story ends once, even if a new version changes its scenes.
  return last !== undefined && findScene(told, last) < 0 && findScene(text, last) >= 0;
}
