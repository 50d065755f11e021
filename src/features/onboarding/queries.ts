import { useMutation, useQuery } from "@tanstack/react-query";
import { myQueryKeys } from "@/features/userProfile/myQueryKeys";
import { ApiInstance } from "@/services/http/ApiInstance";

export function useGetOnboardingGenres() {
  const { data, isLoading, isError, isFetching, refetch } = useQuery(myQueryKeys.getOnboardingGenres);
  return { genres: data?.genres ?? [], isLoading, isError, isFetching, retry: () => void refetch() };
}

/** The same stories as long as the screen stands, also when the app comes back to the front. */
export const useGetOnboardingStoryRecommendations = () =>
  useQuery({
    ...myQueryKeys.getOnboardingRecommendations,
    staleTime: Number.POSITIVE_INFINITY,
    refetchOnMount: "always",
  });

/** A new one for each screen; it stays on offer, also when the app comes back from choosing another. */
export const useGetRandomProfileImage = (): string | undefined =>
  useQuery({
    ...myQueryKeys.getRandomProfileImage,
    staleTime: Number.POSITIVE_INFINITY,
    refetchOnMount: "always",
  }).data?.image;

/** A public name that the server makes from the one given. */
const postRandomNickname = (body: { name: string }) =>
  ApiInstance.Tavio.post<{ nickname: string }>("/profiles/v2/random-nickname", body);

export const usePostRandomNickname = () => useMutation({ mutationFn: postRandomNickname });
