import type { ModelServiceType } from "@/features/chat/enums";
import { useGetChatModelV3 } from "./useGetChatModelV3";

/** The chat modes that a guest is shown, and the one that a new room would begin with. */
export function useGetGuestChatModels(serviceType: ModelServiceType, storyId?: string) {
  const { models: all, isLoadingModels: isLoading } = useGetChatModelV3(serviceType, storyId);
  const models = all.filter(({ deletedAt }) => !deletedAt);
  const defaultModel =
    models.find(({ isCreatorRecommended }) => isCreatorRecommended) ??
    models.find(({ isDefault }) => isDefault) ??
    models[0];
  return { defaultModel, isLoading, models };
}
