import { getSituationImageStatus } from "@/features/chat/api/getSituationImageStatus";
import { createQueryKeys } from "@/services/query/createQueryKeys";

export const situationImageQueryKeys = createQueryKeys("@situationImage", {
  getStatus: (params: Parameters<typeof getSituationImageStatus>[0]) => ({
    queryKey: [params.type, params.messageId, params.requestId],
    queryFn: () => getSituationImageStatus(params),
  }),
});
