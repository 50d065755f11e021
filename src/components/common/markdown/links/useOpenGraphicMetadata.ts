import { useQuery } from "@tanstack/react-query";
import { fetchOgMetadata } from "./fetchOgMetadata";

/** What the linked page tells about itself. All views of one address share it. */
export function useOpenGraphicMetadata(link: string) {
  const query = useQuery({
    queryKey: ["@zorli/common/open-graphic", link],
    queryFn: async () => (await fetchOgMetadata(link)) ?? null,
    // A page that could not be read is tried again by the next view.
    staleTime: ({ state }) => (state.data ? Number.POSITIVE_INFINITY : 0),
  });
  return { ...query, data: query.data ?? undefined };
}
