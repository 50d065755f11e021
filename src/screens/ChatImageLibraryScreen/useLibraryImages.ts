/*
 * Chooses one of four queries by two questions: whether the work is a story, and whether the
 * filter is "GENERATED". All four hooks run on every render, as React demands, and `enabled` holds
 * for exactly one of them.
 */
import {
  type CollectedImageList,
  useGetCharacterCollectedGeneratedImages,
  useGetCharacterCollectedImagesWithStartingSet,
  useGetStoryCollectedGeneratedImages,
  useGetStoryCollectedImagesWithStartingSet,
} from "@/features/collectedImages/queries";
import type { ContentCategory } from "@/lib/contentCategory";
import type { LibraryFilter } from "./ChatImageLibraryContext";

type Options = { type: ContentCategory; workId: string; selected: LibraryFilter };

/** The selected list. The others wait until they are asked for. */
export function useLibraryImages({ type, workId, selected }: Options): CollectedImageList {
  // Handed to the set queries even under "GENERATED", where both are disabled.
  const startingSetId = selected.id;
  const isStory = type === "story";
  const isGenerated = selected.type === "GENERATED";
  const ofStory = useGetStoryCollectedGeneratedImages({ storyId: workId, enabled: isStory && isGenerated });
  const ofCharacter = useGetCharacterCollectedGeneratedImages({
    characterId: workId,
    enabled: !isStory && isGenerated,
  });
  const ofStorySet = useGetStoryCollectedImagesWithStartingSet({
    startingSetId,
    enabled: isStory && !isGenerated,
  });
  const ofCharacterSet = useGetCharacterCollectedImagesWithStartingSet({
    startingSetId,
    enabled: !isStory && !isGenerated,
  });
  // These branches must mirror the `enabled` conditions above, or the caller would get a query
  // that never fetches.
  if (isGenerated) return isStory ? ofStory : ofCharacter;
  return isStory ? ofStorySet : ofCharacterSet;
}
