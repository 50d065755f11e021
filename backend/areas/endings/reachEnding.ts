import { createRandom } from "../../covers/random";
import type { ChatRoom } from "../storyChat/createChats";
import { createEpilogue } from "./createEpilogue";
import { describeEndings, type Ending } from "./describeEndings";

/** Of a hundred rooms so many end so, from the commonest ending on. */
const SHARES = [34, 30, 22, 14];

function choose(endings: Ending[], seed: string) {
  let place = createRandom(seed).between(0, 100);
  return endings.find((_ending, index) => {
    place -= SHARES[index] ?? 0;
    return place < 0;
  });
}

/** How a room's story ends; each version of its last answer may end it otherwise. */
export async function reachEnding(room: ChatRoom) {
  const { story, userId, baseSetId, messages, _id } = room;
  const ending = choose(await describeEndings(story, baseSetId), `${_id} ${messages.length}`);
  if (!ending) return undefined;
  const stats = messages.at(-1)?.parameterSnapshots;
  const before = Math.floor(createRandom(`${ending.baseEndingId} before`).between(0, 12));
  return {
    ending,
    epilogue: createEpilogue({ userId, storyId: story._id, baseSetId, ending, stats, before }),
  };
}
