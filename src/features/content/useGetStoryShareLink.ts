import { useQuery } from "@tanstack/react-query";
import { homeQueryKeys } from "./homeQueryKeys";

/** Gives a function that fetches the work's public link, when somebody wants to share it. */
export function useGetStoryShareLink(storyId: string) {
  const { refetch } = useQuery({ ...homeQueryKeys.getStoryShareLink(storyId), enabled: false });
  return async (): Promise<string | undefined> => (await refetch()).data?.shareUrl;
}
