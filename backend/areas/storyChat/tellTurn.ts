import { openStory } from "../../seed/stories/openStory";
import { isTurnedAside } from "../../storyteller/answerAlone";
import { tellStory } from "../../storyteller/tellStory";
import { findNeed } from "../../talk/findCare";
import { getMove } from "../../talk/getMove";
import { hearHarm } from "../../talk/hearHarm";
import { getRoomSnapshot } from "../content/versions";
import type { ChatRoom } from "./createChats";
import { getFacts, getNames, getOwnName, toTalk } from "./listening";
import { getOwnWords } from "./memory/createMemory";
import type { Doing } from "./stats";

type Turn = {
  /** Earlier versions of this turn repeat nothing, but they don't answer the reader. */
  parentTurnId?: string;
  scenes?: number;
  /** What the reader is called until they say otherwise. */
  reader?: string;
  /** They are no grown-up by their profile. */
  isYoung?: boolean;
};

const RECALL_TURNS = 7;

/** Tells a room's next turn: the answer to its last message, or what comes by itself. */
export async function tellTurn(room: ChatRoom, { parentTurnId, scenes, reader, isYoung }: Turn = {}) {
  const story = await openStory(getRoomSnapshot(room));
  const before = room.messages.filter((stored) => !parentTurnId || stored.parentTurnId !== parentTurnId);
  const newest = before.at(-1);
  const asked = newest?.role === "user" ? newest : undefined;
  const message = asked && toTalk(asked).content;
  const history = room.messages.filter((stored) => stored !== asked).map(toTalk);
  const facts = getFacts(room);
  const remembered = getOwnWords(room.memory, parentTurnId)
    .map(({ text }) => text)
    .filter((text) => !hearHarm(text));
  const turn = history.filter(({ role }) => role === "assistant").length;
  // Now and then an older one comes back by itself, each in its turn.
  const older = turn % RECALL_TURNS === 0 ? facts[(turn / RECALL_TURNS) % facts.length] : undefined;
  if (!remembered.length && older) remembered.push(older);
  const name = getOwnName(room);
  const text = tellStory({
    ...story,
    reader,
    name,
    isYoung,
    roomId: room._id,
    history,
    message,
    remembered,
    scenes,
  });
  const isHelp = findNeed(history, message, story.words.isGrim, getNames(room, reader)) !== undefined;
  const getDoing = (): Doing => {
    if (isHelp) return "cry";
    if (isTurnedAside(story.words, text)) return "hurt";
    return message ? getMove(message) : "none";
  };
  return { text, isHelp, doing: getDoing() };
}
