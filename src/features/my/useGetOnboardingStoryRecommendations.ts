import { useQuery } from "@tanstack/react-query";
import { myQueryKeys } from "./myQueryKeys";

/** The same stories as long as the screen stands, also when the app comes back to the front. */
export const useGetOnboardingStoryRecommendations = () =>
  useQuery({
    ...myQueryKeys.getOnboardingRecommendations,
    staleTime: Number.POSITIVE_INFINITY,
    refetchOnMount: "always",
  });
