/*
 * Fetches a service type's models from the v3 endpoint; axios omits `storyId` when it is
 * undefined.
 */
import type { ModelServiceType } from "@/features/chat/enums";
import type { ChatModel } from "@/features/chat/records";
import { ApiInstance } from "@/services/http/ApiInstance";

export const getChatModelV3 = (params: { serviceType: ModelServiceType; storyId?: string }) =>
  ApiInstance.TavioGen.get<{ models: ChatModel[] }>("/v3/chat-models", { params });
