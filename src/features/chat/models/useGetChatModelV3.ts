import { useQuery } from "@tanstack/react-query";
import { chatQueryKeys } from "@/features/chat/chatQueryKeys";
import type { ModelServiceType } from "@/features/chat/enums";
import { throwWithoutData } from "@/services/query/throwWithoutData";

/** The chat modes on offer for a service, or for one of its stories. */
export function useGetChatModelV3(
  serviceType: ModelServiceType,
  storyId?: string,
  { throwOnError = false }: { throwOnError?: boolean } = {},
) {
  const { data, isLoading, refetch } = useQuery({
    ...chatQueryKeys.getChatModelV3({ serviceType, storyId }),
    throwOnError: throwOnError && throwWithoutData,
  });
  return { models: data?.models ?? [], isLoadingModels: isLoading, refetch };
}
