import { setTimeout as wait } from "node:timers/promises";
import { sum } from "es-toolkit";
import type { Namespace } from "socket.io";
import type { ChatMessage } from "@/features/storyRooms/records";
import { sendToRoom } from "../../core/sendToRoom";
import { spreadEvenly } from "../../core/spreadEvenly";
import { createRandom } from "../../covers/random";
import type { StoryWords } from "../../seed/stories/StoryWords";
import { findScene } from "../../storyteller/findScene";
import type { World } from "../../world";
import { createPublishedTexts } from "../builder/drafts";
import { failure, success } from "../chats/acks";
import { writeOut } from "../chats/writeOut";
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

/** How often rooms end so that have followed no hint, from the commonest ending on. */
const SHARES = [34, 30, 22, 14];

function draw(endings: Ending[], seed: string) {
  const shares = SHARES.slice(0, endings.length);
  let place = createRandom(seed).between(0, sum(shares));
  return endings.find((_ending, index) => {
    place -= shares[index] ?? 0;
    return place < 0;
  });
}

/** How a room's story ends: as the last hint says that its reader has followed. */
async function reachEnding(world: World, room: ChatRoom) {
  const { story, userId, baseSetId, messages, _id } = room;
  const snapshotId = getRoomSnapshot(room);
  const endings = await describeEndings(story, snapshotId, baseSetId);
  const findFollowed = (message: string) => endings.findLast(({ sign }) => sign.test(message));
  const last = messages.findLast(({ role, content }) => role === "user" && findFollowed(content));
  const ending = last ? findFollowed(last.content) : draw(endings, `${_id} ${messages.length}`);
  if (!ending) return undefined;
  const stats = messages.at(-1)?.parameterSnapshots;
  const isSeeded = !world.part(createPublishedTexts).has(story._id);
  const before = world.part(createEpilogues).countBefore(userId, ending, isSeeded);
  return {
    ending,
    epilogue: createEpilogue({ userId, storyId: story._id, snapshotId, baseSetId, ending, stats, before }),
  };
}

const THINKING_MS = 1500;
/** Slower than an answer: many still read the scene before. */
const PACE = 0.5;

/** Writes the epilogues of the rooms whose story has ended, one at a time in each. */
export function createEpilogueWriter(namespace: Namespace, world: World) {
  const epilogues = world.part(createEpilogues);
  const running = new Map<string, AbortController>();
  const willFail = spreadEvenly(() => world.operator.state.storyteller.failedEpilogues);

  async function findOrReach(room: ChatRoom, message: ChatMessage) {
    const known = epilogues.get(message.endingInfo?.epilogue?._id ?? "");
    if (!known) return reachEnding(world, room);
    const endings = await describeEndings(room.story, known.snapshotId, known.baseSetId);
    const ending = endings.find(({ baseEndingId }) => baseEndingId === known.baseEndingId);
    return ending && { ending, epilogue: known };
  }

  function keep(room: ChatRoom, message: ChatMessage, epilogue: StoredEpilogue) {
    epilogues.add(epilogue);
    message.endingInfo = { isReached: true, epilogue: { _id: epilogue._id } };
    room.endingName = epilogue.title;
    // The ending belongs to this version.
    room.messages = room.messages.filter(
      (stored) => stored === message || stored.parentTurnId !== message.parentTurnId,
    );
  }

  async function write(room: ChatRoom, message: ChatMessage) {
    const stop = new AbortController();
    running.set(room._id, stop);
    const { signal } = stop;
    const { speed } = world.operator.state.storyteller;
    const tell = (event: string, ack: object) => sendToRoom(namespace, room._id, event, ack);
    const tellFailure = () =>
      tell("epilogueGenerationError", {
        ...failure(500, "에필로그를 쓰지 못했어요"),
        data: presentMessage(world, message),
      });
    try {
      tell("epilogueLoading", success());
      const reached = await findOrReach(room, message);
      await wait(THINKING_MS / speed, undefined, { signal }).catch(() => {});
      if (!reached || signal.aborted) return;
      const { ending, epilogue } = reached;
      const fails = willFail();
      const content = await writeOut({
        text: fails ? ending.epilogue.slice(0, 60) : ending.epilogue,
        speed: speed * PACE,
        signal,
        onChunk: (soFar) => tell("epilogueGenerating", success({ title: ending.name, content: soFar })),
      });
      await reviewEpilogue(room.story, epilogue);
      // Another version was asked for meanwhile, or the answer is gone.
      if (signal.aborted || !room.messages.includes(message)) return;
      epilogue.content = fails ? "" : content;
      epilogue.isEpilogueGenerationError = fails;
      keep(room, message, epilogue);
      if (fails) return tellFailure();
      world.newlyCollected.add(`${room.userId} endings ${room.story._id}`);
      tell("epilogueGenerated", success(presentMessage(world, message)));
    } catch (error) {
      console.error(error);
      tellFailure();
    } finally {
      if (running.get(room._id) === stop) running.delete(room._id);
    }
  }

  return {
    write,
    stop: (roomId: string) => running.get(roomId)?.abort(),
    /** Again, for free; nothing happens while one is being written, or when it stands already. */
    rewrite(room: ChatRoom, messageId?: string) {
      const message = room.messages.find(({ _id }) => _id === messageId);
      if (!message?.endingInfo?.isReached) return false;
      const known = epilogues.get(message.endingInfo.epilogue?._id ?? "");
      if (!running.has(room._id) && !known?.content) void write(room, message);
      return true;
    },
  };
}

/** Whether a turn tells the last of a story's scenes: there it ends. Other versions of that turn end it, too. */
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
  const last = words.acts.at(-1)?.at(-1);
  // A new version may bring other scenes to who has come to the end: it ends once.
  return last !== undefined && findScene(told, last) < 0 && findScene(text, last) >= 0;
}
