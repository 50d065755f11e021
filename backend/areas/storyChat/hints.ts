import type { EndingHint } from "@/features/storyChat/records";
import type { ChatRoom } from "./createChats";

const HINTS = [
  { title: "닫힌 문 너머", content: "한 번 거절당한 곳으로 다시 가 보세요. 이번엔 빈손이 아니어야 해요." },
  { title: "늦은 고백", content: "관계가 깊어졌을 때만 들을 수 있는 말이 있어요." },
  { title: "남겨진 이름", content: "모두가 잊은 사람의 이름을 먼저 불러 주세요." },
];
const TURNS_PER_HINT = 4;

/** The newest hint at an ending that the room has earned and its reader has not put away. */
export function getLatestHint({
  _id,
  story,
  messages,
  checkedHints,
  dismissedHints,
}: ChatRoom): EndingHint | null {
  if (!story.endingCount) return null;
  const turns = messages.filter(({ role }) => role === "assistant").length;
  const earned = HINTS.slice(0, Math.min(story.endingCount, Math.floor(turns / TURNS_PER_HINT)));
  const index = earned.findLastIndex((_hint, place) => !dismissedHints.has(`${_id}-hint-${place}`));
  const hint = earned[index];
  if (!hint) return null;
  const hintId = `${_id}-hint-${index}`;
  return {
    _id: hintId,
    isChecked: checkedHints.has(hintId),
    ...hint,
    blurredEndingImageUrl: `/cdn-cgi/image/blur=60/cdn/stories/${story._id}/portrait.webp`,
    rarityImageUrl: "/cdn/endings/rarity_sr.webp",
  };
}
