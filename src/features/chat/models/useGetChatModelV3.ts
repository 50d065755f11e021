import { useQuery } from "@tanstack/react-query";
import { chatModelQueryKeys } from "@/features/chat/chatModelQueryKeys";
import type { ModelServiceType } from "@/features/chat/enums";
import { throwWithoutData } from "@/services/query/errorOptions";

/** The chat modes on offer for a service, or for one of its stories. */
export function useGetChatModelV3(
  serviceType: ModelServiceType,
  storyId?: string,
  { throwOnError = false }: { throwOnError?: boolean } = {},
) {
  const { data, isLoading, refetch } = useQuery({
    ...chatModelQueryKeys.getChatModelV3({ serviceType, storyId }),
    throwOnError: throwOnError && throwWithoutData,
  });
  return { models: data?.models ?? [], isLoadingModels: isLoading, refetch };
}
