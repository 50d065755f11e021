import { useQuery } from "@tanstack/react-query";
import { userProfileQueryKeys } from "./userProfileQueryKeys";

/** Gives a function that fetches a profile's public link, when somebody wants to share it. */
export function useGetProfileShareLink({ profileId }: { profileId: string }) {
  const { refetch } = useQuery({
    ...userProfileQueryKeys.getProfileShareLink({ profileId }),
    enabled: false,
  });
  return async (): Promise<string | undefined> => (await refetch()).data?.shareUrl;
}
