import { useQuery } from "@tanstack/react-query";
import { useUserProfileStore } from "@/features/userProfile/myProfile";
import { myQueryKeys } from "@/features/userProfile/myQueryKeys";

/** The personas of the signed-in person, for stories and characters alike. */
export function useGetCharacterChatProfiles() {
  const profileId = useUserProfileStore(({ userProfile }) => userProfile?._id ?? "");
  const { data, isPending, isError, refetch } = useQuery({
    ...myQueryKeys.getChatProfiles(profileId),
    enabled: profileId !== "",
  });
  return {
    chatProfiles: data?.chatProfiles ?? [],
    /** Also while it isn't known yet whose they are. */
    isLoading: isPending,
    hasFailed: isError && !data,
    refetch,
  };
}
