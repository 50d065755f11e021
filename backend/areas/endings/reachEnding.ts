/*
 * Decides which ending a chat room has reached and builds the epilogue for it. The user's messages
 * are searched from the newest back for one that matches an ending's sign; without a match, a
 * weighted draw decides. The result is only built here, not stored, so the caller has to add it to
 * the epilogues.
 */
import { sum } from "es-toolkit";
import { createRandom } from "../../covers/random";
import type { World } from "../../world";
import { createPublishedTexts } from "../builder/drafts";
import { getRoomSnapshot } from "../content/versions";
import type { ChatRoom } from "../storyChat/createChats";
import { createEpilogue } from "./createEpilogue";
import { createEpilogues } from "./createEpilogues";
import { describeEndings, type Ending } from "./describeEndings";

/** How often rooms end so that have followed no hint, from the commonest ending on. */
const SHARES = [34, 30, 22, 14];

function draw(endings: Ending[], seed: string) {
  const shares = SHARES.slice(0, endings.length);
  // With two endings the shares add up to 64. A place of 40 becomes 6 after the first and -24
  // after the second, so the second ending is drawn. Endings from the fifth on have no share and
  // are not drawn.
  let place = createRandom(seed).between(0, sum(shares));
  return endings.find((_ending, index) => {
    place -= shares[index] ?? 0;
    return place < 0;
  });
}

/** How a room's story ends: as the last hint says that its reader has followed. */
export async function reachEnding(world: World, room: ChatRoom) {
  const { story, userId, baseSetId, messages, _id } = room;
  const snapshotId = getRoomSnapshot(room);
  const endings = await describeEndings(story, snapshotId, baseSetId);
  const findFollowed = (message: string) => endings.findLast(({ sign }) => sign.test(message));
  const last = messages.findLast(({ role, content }) => role === "user" && findFollowed(content));
  // The seed changes with each added message, so the draw depends on where the chat stands.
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
