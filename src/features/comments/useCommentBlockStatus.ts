import { useQuery } from "@tanstack/react-query";
import { storyQueryKeys } from "@/features/content/storyQueries";

/** Whether somebody may not write comments for now. Unknown counts as no: the server decides. */
export function useCommentBlockStatus({ profileId }: { profileId: string }) {
  const { data, refetch } = useQuery({
    ...storyQueryKeys.getCommentBlock(profileId),
    enabled: profileId !== "",
  });
  return { isBlocked: data?.isBlocked ?? false, reason: data?.reason, endDate: data?.endDate, refetch };
}
