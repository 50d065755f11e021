import { getHasOnboarding } from "@/features/onboarding/getHasOnboarding";
import { createQueryKeys } from "@/services/query/createQueryKeys";

export const etcQueryKeys = createQueryKeys("@etc", {
  getHasOnboarding: { queryKey: null, queryFn: getHasOnboarding },
});
