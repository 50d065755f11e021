import { useMutation, useQuery } from "@tanstack/react-query";
import { myQueryKeys } from "@/features/userProfile/myQueryKeys";
import { ApiInstance } from "@/services/http/ApiInstance";

export function useGetOnboardingGenres() {
  const { data, isLoading, isError, isFetching, refetch } = useQuery(myQueryKeys.getOnboardingGenres);
  return { genres: data?.genres ?? [], isLoading, isError, isFetching, retry: () => void refetch() };
}

/** Never refetched while the screen is mounted, as the cards would change. */
export const useGetOnboardingStoryRecommendations = () =>
  useQuery({
    ...myQueryKeys.getOnboardingRecommendations,
    staleTime: Number.POSITIVE_INFINITY,
    refetchOnMount: "always",
  });

/** A new image for each screen, then fixed while it is mounted. */
export const useGetRandomProfileImage = (): string | undefined =>
  useQuery({
    ...myQueryKeys.getRandomProfileImage,
    staleTime: Number.POSITIVE_INFINITY,
    refetchOnMount: "always",
  }).data?.image;

/** Derives a unique public nickname from a name. */
const postRandomNickname = (body: { name: string }) =>
  ApiInstance.Tavio.post<{ nickname: string }>("/profiles/v2/random-nickname", body);

export const usePostRandomNickname = () => useMutation({ mutationFn: postRandomNickname });
