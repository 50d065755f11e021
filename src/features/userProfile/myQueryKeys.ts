import { createQueryKeys } from "@lukemorales/query-key-factory";
import type { ChatProfileData } from "@/features/chatProfiles/records";
import { getGenres } from "@/features/content/api";
import type { Story } from "@/features/content/records";
import type { AlarmSettings } from "@/features/notifications/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

const getAlarmSettings = () => ApiInstance.Tavio.get<AlarmSettings>("/alarm/settings");

/**
 * `chatProfiles` can be missing from the answer, so readers need a fallback.
 */
const getChatProfiles = (profileId: string) =>
  ApiInstance.Tavio.get<{ chatProfiles?: ChatProfileData[] }>(apiPath`/profiles/${profileId}/chat-profiles`);

const getOnboardingRecommendations = () =>
  ApiInstance.Tavio.get<{ stories?: Story[] }>("/stories/recommendations/newbie");

export const getRandomProfileImage = () =>
  ApiInstance.Tavio.get<{ image: string }>("/profiles/profile-image");

/** Queries of the signed-in user. */
export const myQueryKeys = createQueryKeys("@my", {
  getAlarmSettings: { queryKey: null, queryFn: getAlarmSettings },
  getChatProfiles: (profileId: string) => ({
    queryKey: [profileId],
    // Wrapped, because React Query would otherwise pass its context object as the `profileId`.
    queryFn: () => getChatProfiles(profileId),
  }),
  getOnboardingGenres: { queryKey: null, queryFn: () => getGenres() },
  getOnboardingRecommendations: { queryKey: null, queryFn: getOnboardingRecommendations },
  getRandomProfileImage: { queryKey: null, queryFn: getRandomProfileImage },
});
