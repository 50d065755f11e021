import type { CollectedImagesInfo } from "@/features/collectedImages/records";

type Work = { _id: string; imageCount: number; startingSets?: { baseSetId: string; name: string }[] };

const PREVIEWS = 8;

/** The pictures that a work's maker has put into it, of which a reader has found the first ones. */
export function describeImages(
  { _id, imageCount, startingSets = [] }: Work,
  found: number,
): CollectedImagesInfo {
  return {
    count: { total: imageCount, collected: Math.min(found, imageCount) },
    previews: Array.from({ length: Math.min(PREVIEWS, imageCount) }, (_, index) => ({
      id: `${_id}-image-${index}`,
      imageUrl: `/cdn/situations/${_id}/image-${index}.webp`,
      isCollected: index < found,
    })),
    startingSets: startingSets.map(({ baseSetId, name }) => ({ id: baseSetId, name })),
  };
}
