import { createQueryKeys } from "@/services/query/createQueryKeys";
import { getProfile } from "./getProfile";

export const userProfileQueryKeys = createQueryKeys("@userProfile", {
  getProfile: ({ zorliUid }: { zorliUid: string }) => ({
    queryKey: [zorliUid],
    queryFn: () => getProfile({ zorliUid }),
  }),
});
