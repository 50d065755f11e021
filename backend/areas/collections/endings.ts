import type { CollectedEnding } from "@/features/collectedEndings/records";
import { openStory } from "../../seed/stories/openStory";
import type { StoredStory } from "../content/catalogue";

/** A story's endings go from common to rare. */
const RARITIES = ["R", "R", "SR", "SSR"] as const;

/** The endings of a story, of which a reader has reached the first ones. */
export async function describeEndings(
  { _id, endingCount, portraitImage }: StoredStory,
  reached: number,
): Promise<CollectedEnding[]> {
  if (!endingCount) return [];
  const { endings, hints } = (await openStory(_id)).words;
  return endings.map(({ name }, index) => {
    const rarity = RARITIES[index] ?? "R";
    return {
      baseEndingId: `${_id}-ending-${index}`,
      name,
      hint: hints[index],
      rarity,
      isCollected: index < reached,
      endingCard: {
        endingImageUrl: portraitImage?.origin,
        blurredEndingImageUrl: portraitImage?.origin?.replace(/^/, "/cdn-cgi/image/blur=40"),
        rarityImageUrl: `/cdn/endings/rarity_${rarity.toLowerCase()}.webp`,
      },
    };
  });
}
