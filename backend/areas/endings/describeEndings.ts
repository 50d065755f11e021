import type { CollectedEnding, EndingRarity } from "@/features/collectedEndings/records";
import { openStory } from "../../seed/stories/openStory";
import { createBlanks } from "../../talk/createBlanks";
import type { StoredStory } from "../content/catalogue";
import { parsePicturePath } from "../pictures/settings";

export type Ending = Omit<CollectedEnding, "isCollected"> & {
  epilogue: string;
  rarity: EndingRarity;
  /** Fits the messages of those who follow its hint. */
  sign: RegExp;
};

/** A story's endings go from common to rare. */
const RARITIES = ["R", "R", "SR", "SSR"] as const;
/** From before endings had grades. */
const LEGACY = new Set(["winter-duke-base-1-ending-2"]);

export const getRarityImage = (rarity: EndingRarity) => `/cdn/endings/rarity_${rarity.toLowerCase()}.webp`;

export const getCardPictures = (path: string) => ({
  endingImageUrl: path,
  blurredEndingImageUrl: `/cdn-cgi/image/blur=40${path}`,
});

/** What a version of a story can end with after one of its beginnings. */
export async function describeEndings(
  { portraitImage, profileImage }: Pick<StoredStory, "portraitImage" | "profileImage">,
  snapshotId: string,
  baseSetId: string,
): Promise<Ending[]> {
  // Cards that were reached keep the cover that they were drawn from.
  const { name: cover } = parsePicturePath(portraitImage?.origin ?? profileImage.origin ?? "");
  const folder = cover.replace("/cdn/", "/cdn/ending-cards/");
  const { lead, words } = await openStory(snapshotId);
  const { fill } = createBlanks({ lead });
  return words.endings.map(({ id, name, hint, sign, epilogue }, index) => {
    const baseEndingId = `${baseSetId}-ending-${id ?? index + 1}`;
    const rarity = RARITIES[index] ?? "R";
    return {
      baseEndingId,
      name,
      epilogue: fill(epilogue),
      hint,
      sign,
      rarity,
      endingCard: {
        ...getCardPictures(`${folder}/${baseEndingId}.webp`),
        ...(!LEGACY.has(baseEndingId) && { rarityImageUrl: getRarityImage(rarity) }),
      },
    };
  });
}
