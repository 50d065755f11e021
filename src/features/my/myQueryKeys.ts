import { getGenres } from "@/features/content/api/getGenres";
import { createQueryKeys } from "@/services/query/createQueryKeys";
import { getAlarmSettings } from "./api/getAlarmSettings";
import { getChatProfiles } from "./api/getChatProfiles";
import { getOnboardingRecommendations } from "./api/getOnboardingRecommendations";
import { getRandomProfileImage } from "./api/getRandomProfileImage";

/** The signed-in person's own things. */
export const myQueryKeys = createQueryKeys("@my", {
  getAlarmSettings: { queryKey: null, queryFn: getAlarmSettings },
  // The profile id is in the key, which keeps the chat profiles of different profiles apart.
  getChatProfiles: (profileId: string) => ({
    queryKey: [profileId],
    queryFn: () => getChatProfiles(profileId),
  }),
  getOnboardingGenres: { queryKey: null, queryFn: () => getGenres() },
  getOnboardingRecommendations: { queryKey: null, queryFn: getOnboardingRecommendations },
  getRandomProfileImage: { queryKey: null, queryFn: getRandomProfileImage },
});
