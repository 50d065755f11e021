/*
 * Gives a chat room one view of its collected images, whether it belongs to a story or a
 * character. Hooks can't be called conditionally, so both variants are called on each render and
 * `enabled` holds back the one that doesn't apply.
 */
import { useMutation, useQueryClient } from "@tanstack/react-query";
import type { ContentCategory } from "@/lib/contentCategory";
import { postCharacterCollectedImagesCheck, postStoryCollectedImagesCheck } from "./api";
import {
  invalidateCharacterCollectedImagesNewStatus,
  invalidateStoryCollectedImagesNewStatus,
  useGetCharacterCollectedImagesNewStatus,
  useGetCharacterSnapshotCollectedImagesInfo,
  useGetStoryCollectedImagesNewStatus,
  useGetStorySnapshotCollectedImagesInfo,
} from "./queries";

type Options = {
  type: ContentCategory;
  /** A story's id in story chats. */
  characterId: string;
  enabled?: boolean;
  snapshotId?: string;
};

/** The collected images of a chat's story or character. */
export function useChatRoomCollectedImages({ type, characterId, enabled = true, snapshotId }: Options) {
  const queryClient = useQueryClient();
  const isStory = type === "story";
  // The one id is passed on as `storyId` here and as `characterId` below.
  const story = { enabled: enabled && isStory, storyId: characterId, snapshotId };
  const character = { enabled: enabled && !isStory, characterId, snapshotId };
  // The flags don't depend on `snapshotId`, so they load even while the info queries wait for it.
  const hasNewStoryImage = useGetStoryCollectedImagesNewStatus(story);
  const hasNewCharacterImage = useGetCharacterCollectedImagesNewStatus(character);
  const storyInfo = useGetStorySnapshotCollectedImagesInfo(story);
  const characterInfo = useGetCharacterSnapshotCollectedImagesInfo(character);
  const { mutate } = useMutation({
    mutationFn: () =>
      isStory
        ? postStoryCollectedImagesCheck({ storyId: characterId })
        : postCharacterCollectedImagesCheck({ characterId }),
    // Returning the promise keeps the mutation pending until the status has been refetched.
    onSuccess: () =>
      isStory
        ? invalidateStoryCollectedImagesNewStatus(queryClient, characterId)
        : invalidateCharacterCollectedImagesNewStatus(queryClient, characterId),
  });
  return {
    hasNewCollectedImage: isStory ? hasNewStoryImage : hasNewCharacterImage,
    ...(isStory ? storyInfo : characterInfo),
    // `mutate` returns nothing and doesn't throw when the request fails, so callers needn't await
    // or catch.
    checkViewedNewCollectedImage: () => mutate(),
  };
}
