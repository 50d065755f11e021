/*
 * Queries the taste stories of a section, provided that the caller enables it and the section
 * yields an address.
 */
import { useStoryList } from "@/components/story/useStoryList";
import { homeInfiniteQueries } from "@/features/content/homeQueries";
import { getResourceAddress } from "@/features/home/homePage";
import type { HomeSection } from "@/features/home/records";

/** The stories that match the reader's keywords. */
export function useStoryHomeTasteList({
  enabled = true,
  section,
}: {
  enabled?: boolean;
  section?: HomeSection;
}) {
  // Without a section the resource is undefined, and an empty address keeps the query off.
  const resourceUrl = getResourceAddress(section?.resource);
  return useStoryList({
    ...homeInfiniteQueries.getStoryTasteStoriesByResourceUrl({ resourceUrl }),
    enabled: enabled && resourceUrl !== "",
  });
}
