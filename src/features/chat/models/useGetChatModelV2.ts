import { useQuery } from "@tanstack/react-query";
import { chatModelQueryKeys } from "@/features/chat/chatModelQueryKeys";
import type { ModelServiceType } from "@/features/chat/enums";

/** The older list of chat modes, which styles answers that name none of today's. */
export function useGetChatModelV2(serviceType: ModelServiceType) {
  const { data, isLoading } = useQuery(chatModelQueryKeys.getChatModelV2({ serviceType }));
  return { models: data?.models ?? [], isLoadingModels: isLoading };
}
