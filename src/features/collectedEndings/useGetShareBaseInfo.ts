/*
 * Reads whether and from which starting sets a story can be shared. An empty `storyId` sends no
 * request and yields the defaults.
 */
import { useQuery } from "@tanstack/react-query";
import { collectedEndingsQueryKeys } from "./collectedEndingsQueryKeys";

export function useGetShareBaseInfo({ storyId }: { storyId: string }) {
  const { data, isLoading } = useQuery({
    ...collectedEndingsQueryKeys.getShareBaseInfo({ storyId }),
    enabled: storyId !== "",
  });
  return {
    isLoading,
    isShareable: data?.isShareable ?? false,
    startingSets: data?.collectedStartingSets ?? [],
  };
}
