import { createQueryKeys } from "@lukemorales/query-key-factory";
import { addQueryMeta } from "@/services/query/rootQueryClient";
import { getChatModelV2 } from "./api/getChatModelV2";
import { getChatModelV3 } from "./api/getChatModelV3";
import type { ModelServiceType } from "./enums";

/** Under the same beginning as the story rooms' keys: installed apps have kept it. */
export const chatModelQueryKeys = createQueryKeys("@chat", {
  getChatModelV2: (params: { serviceType: ModelServiceType }) => ({
    queryKey: [params.serviceType],
    queryFn: () => getChatModelV2(params),
  }),
  getChatModelV3: (params: { serviceType: ModelServiceType; storyId?: string }) => ({
    queryKey: [params.serviceType, params.storyId ?? "none"],
    async queryFn() {
      const list = await getChatModelV3(params);
      // No chat can be without one: it is a failure, and can be tried again.
      if (!list.models.length) throw new Error("No chat mode is on offer");
      return list;
    },
  }),
});

addQueryMeta({ isBlockDependent: true }, chatModelQueryKeys);
addQueryMeta({ isSaved: true }, chatModelQueryKeys.getChatModelV3);
