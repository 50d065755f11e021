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

/** What a chat's work has to collect, of stories and characters alike. */
export function useChatRoomCollectedImages({ type, characterId, enabled = true, snapshotId }: Options) {
  const queryClient = useQueryClient();
  const isStory = type === "story";
  const ofStory = { enabled: enabled && isStory, storyId: characterId, snapshotId };
  const ofCharacter = { enabled: enabled && !isStory, characterId, snapshotId };
  const hasNewOfStory = useGetStoryCollectedImagesNewStatus(ofStory);
  const hasNewOfCharacter = useGetCharacterCollectedImagesNewStatus(ofCharacter);
  const storyInfo = useGetStorySnapshotCollectedImagesInfo(ofStory);
  const characterInfo = useGetCharacterSnapshotCollectedImagesInfo(ofCharacter);
  const { mutate } = useMutation({
    mutationFn: () =>
      isStory
        ? postStoryCollectedImagesCheck({ storyId: characterId })
        : postCharacterCollectedImagesCheck({ characterId }),
    onSuccess: () =>
      isStory
        ? invalidateStoryCollectedImagesNewStatus(queryClient, characterId)
        : invalidateCharacterCollectedImagesNewStatus(queryClient, characterId),
  });
  return {
    hasNewCollectedImage: isStory ? hasNewOfStory : hasNewOfCharacter,
    ...(isStory ? storyInfo : characterInfo),
    checkViewedNewCollectedImage: () => mutate(),
  };
}
