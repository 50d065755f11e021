import type { CollectedEnding } from "@/features/collectedEndings/records";
import type { StoredStory } from "../content/catalogue";

const ENDINGS = [
  ["봄이 오기 전에", "약속한 날까지 아무도 깨우지 마세요.", "R"],
  ["닫힌 문 너머", "한 번 거절당한 곳으로 다시 가 보세요.", "R"],
  ["남겨진 이름", "모두가 잊은 사람을 먼저 불러 주세요.", "SR"],
  ["늦은 고백", "관계가 깊어졌을 때만 들을 수 있어요.", "SR"],
  ["둘만 아는 결말", "아무에게도 말하지 않은 것을 말하세요.", "SSR"],
] as const;

/** The endings of a story, of which a reader has reached the first ones. */
export const describeEndings = ({ _id, endingCount, portraitImage }: StoredStory, reached: number) =>
  ENDINGS.slice(0, endingCount).map(
    ([name, hint, rarity], index): CollectedEnding => ({
      baseEndingId: `${_id}-ending-${index}`,
      name,
      hint,
      rarity,
      isCollected: index < reached,
      endingCard: {
        endingImageUrl: portraitImage?.origin,
        blurredEndingImageUrl: portraitImage?.origin?.replace(/^/, "/cdn-cgi/image/blur=40"),
        rarityImageUrl: `/cdn/endings/rarity_${rarity.toLowerCase()}.webp`,
      },
    }),
  );
