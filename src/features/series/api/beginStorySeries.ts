import type { StorySeries, StorySeriesInput } from "@/features/series/records";
import { beginCreation } from "@/services/http/beginCreation";
import { patchStorySeries } from "./patchStorySeries";
import { postStorySeries } from "./postStorySeries";
import { postStorySeriesPublish } from "./postStorySeriesPublish";
import { postStorySeriesUnpublish } from "./postStorySeriesUnpublish";

/** One that readers have seen can't always be deleted, so it is changed. */
async function change(
  { _id: seriesId }: StorySeries,
  { initialStoryIds: storyIds, isPublishing, ...fields }: StorySeriesInput,
) {
  if (!isPublishing) await postStorySeriesUnpublish({ seriesId });
  // Whoever publishes has agreed to what that asks.
  const agreement = isPublishing && { isAgreedOriginal: true };
  const series = await patchStorySeries({ seriesId, ...fields, storyIds, ...agreement });
  if (isPublishing) await postStorySeriesPublish({ seriesId });
  return series;
}

/** Gives what saves one new series, however often its form is sent. */
export const beginStorySeries = () => beginCreation(postStorySeries, change);
