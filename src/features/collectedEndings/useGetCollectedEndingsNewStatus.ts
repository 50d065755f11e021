import { useQuery } from "@tanstack/react-query";
import { collectedEndingsQueryKeys } from "./collectedEndingsQueryKeys";

/** Whether the story has endings in the collection that the reader hasn't looked at yet. */
export const useGetCollectedEndingsNewStatus = ({ storyId }: { storyId: string }) => ({
  hasNew: useQuery(collectedEndingsQueryKeys.getCollectedEndingsNewStatus({ storyId })).data ?? false,
});
