import { useQuery } from "@tanstack/react-query";
import { collectedImageQueryKeys } from "./collectedImageQueryKeys";

/** Whether the story has collected images that the reader hasn't looked at yet. */
export const useGetStoryCollectedImagesNewStatus = ({
  storyId,
  enabled = true,
}: {
  storyId: string;
  enabled?: boolean;
}): boolean =>
  useQuery({ ...collectedImageQueryKeys.getStoryCollectedImagesNewStatus(storyId), enabled }).data ?? false;
