import { createQueryKeys } from "@/services/query/createQueryKeys";
import { getSituationImageStatus } from "./getSituationImageStatus";

export const situationImageQueryKeys = createQueryKeys("@situationImage", {
  getStatus: (params: Parameters<typeof getSituationImageStatus>[0]) => ({
    queryKey: [params.type, params.messageId, params.requestId],
    queryFn: () => getSituationImageStatus(params),
  }),
});
