/*
 * Builds the cache key and the fetcher of a picture's status from the same `params`.
 */
import { createQueryKeys } from "@lukemorales/query-key-factory";
import { getSituationImageStatus } from "@/features/chat/api/getSituationImageStatus";

export const situationImageQueryKeys = createQueryKeys("@situationImage", {
  // With `requestId` in the key, a second picture of the same answer gets its own entry.
  getStatus: (params: Parameters<typeof getSituationImageStatus>[0]) => ({
    queryKey: [params.type, params.messageId, params.requestId],
    queryFn: () => getSituationImageStatus(params),
  }),
});
