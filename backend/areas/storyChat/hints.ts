/*
 * Derives a room's ending hint anew on each call from its turns, the endings the caller reports as
 * reached and the hints dismissed in the room.
 */
import type { EndingHint } from "@/features/storyChat/records";
import { getRoomSnapshot } from "../content/versions";
import { describeEndings, type Ending } from "../endings/describeEndings";
import { type ChatRoom, getTurnIds } from "./createChats";

const TURNS_PER_HINT = 4;

/** The newest available hint for an ending that the user has neither reached nor dismissed. */
export async function getLatestHint(room: ChatRoom, reachedIds: string[]): Promise<EndingHint | null> {
  const { _id, baseSetId, messages, dismissedHints } = room;
  // Dismissals are matched by this id, so changing its form would bring dismissed hints back.
  const getId = ({ baseEndingId }: Ending) => `${_id}-hint-${baseEndingId}`;
  const endings = await describeEndings(room.story, getRoomSnapshot(room), baseSetId);
  // Every four turns unlock one more ending in the described order: three turns give none, nine
  // give the first two, and the later of those is tried first.
  const ending = endings
    .slice(0, Math.floor(getTurnIds(messages).length / TURNS_PER_HINT))
    .findLast((each) => !reachedIds.includes(each.baseEndingId) && !dismissedHints.has(getId(each)));
  if (!ending) return null;
  return {
    _id: getId(ending),
    title: ending.name,
    content: ending.hint ?? "",
    blurredEndingImageUrl: ending.endingCard.blurredEndingImageUrl ?? "",
    rarityImageUrl: ending.endingCard.rarityImageUrl ?? "",
  };
}
