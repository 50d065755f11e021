import { keepPreviousData, useQuery } from "@tanstack/react-query";
import type { Story } from "@/features/content/records";
import { storyTasteQueryKeys } from "./storyTasteQueryKeys";

const NONE: Story[] = [];

/** Stories that go with the keywords; those of the choice before stay until the new ones are there. */
export function useGetStoryTastePreview({ tagCodes }: { tagCodes: string[] }) {
  const { data, isFetching, isLoading, isError, refetch } = useQuery({
    ...storyTasteQueryKeys.getStoryTastePreview({ tagCodes }),
    enabled: tagCodes.length > 0,
    placeholderData: keepPreviousData,
  });
  return {
    stories: data?.stories ?? NONE,
    isFetching,
    isLoading,
    hasFailed: isError && data === undefined,
    retry: () => void refetch(),
  };
}
