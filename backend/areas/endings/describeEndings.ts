import type { CollectedEnding, EndingRarity } from "@/features/collectedEndings/records";
import { createTemplate } from "../../answers/texts";
import { loadStory } from "../../seed/stories/loadStory";
import type { StoredStory } from "../content/catalogue";
import { parsePicturePath } from "../pictures/settings";

export type Ending = Omit<CollectedEnding, "isCollected"> & {
  epilogue: string;
  rarity: EndingRarity;
  /** Matches messages that follow the hint. */
  pattern: RegExp;
};

/** By the ending's position in the story. */
const RARITIES = ["R", "R", "SR", "SSR"] as const;
/** Endings without a rarity. */
const LEGACY = new Set(["winter-duke-base-1-ending-2"]);

export const getRarityImage = (rarity: EndingRarity) => `/cdn/endings/rarity_${rarity.toLowerCase()}.webp`;

export const getCardPictures = (path: string) => ({
  endingImageUrl: path,
  blurredEndingImageUrl: `/cdn-cgi/image/blur=40${path}`,
});

/** The endings of one starting set in one version of a story. */
export async function describeEndings(
  { portraitImage, profileImage }: Pick<StoredStory, "portraitImage" | "profileImage">,
  snapshotId: string,
  baseSetId: string,
): Promise<Ending[]> {
  // The card's address contains the cover, so collected cards keep their picture when the cover changes.
  const { name: cover } = parsePicturePath(portraitImage?.origin ?? profileImage.origin ?? "");
  const folder = cover.replace("/cdn/", "/cdn/ending-cards/");
  const { lead, words } = await loadStory(snapshotId);
  const { fill } = createTemplate({ lead });
  return words.endings.map(({ id, name, hint, pattern, epilogue }, index) => {
    const baseEndingId = `${baseSetId}-ending-${id ?? index + 1}`;
    const rarity = RARITIES[index] ?? "R";
    return {
      baseEndingId,
      name,
      epilogue: fill(epilogue),
      hint,
      pattern,
      rarity,
      endingCard: {
        ...getCardPictures(`${folder}/${baseEndingId}.webp`),
        ...(!LEGACY.has(baseEndingId) && { rarityImageUrl: getRarityImage(rarity) }),
      },
    };
  });
}
