import type { EndingHint } from "@/features/storyChat/records";
import { describeEndings } from "../endings/describeEndings";
import type { ChatRoom } from "./createChats";

const TURNS_PER_HINT = 4;

/** The newest hint that the room has earned: at an ending not `reached` yet, and not put away by its reader. */
export async function getLatestHint(
  { _id, story, baseSetId, messages, checkedHints, dismissedHints }: ChatRoom,
  reached: string[],
): Promise<EndingHint | null> {
  const turns = messages.filter(({ role }) => role === "assistant").length;
  const earned = (await describeEndings(story, baseSetId)).slice(0, Math.floor(turns / TURNS_PER_HINT));
  const index = earned.findLastIndex(
    ({ baseEndingId }, place) =>
      !reached.includes(baseEndingId) && !dismissedHints.has(`${_id}-hint-${place}`),
  );
  const ending = earned[index];
  if (!ending) return null;
  const hintId = `${_id}-hint-${index}`;
  return {
    _id: hintId,
    isChecked: checkedHints.has(hintId),
    title: ending.name,
    content: ending.hint ?? "",
    blurredEndingImageUrl: ending.endingCard.blurredEndingImageUrl ?? "",
    rarityImageUrl: ending.endingCard.rarityImageUrl ?? "",
  };
}
