/*
 * Fetches the models of one service type from the v2 endpoint, wrapped in a `models` field.
 */
import type { ModelServiceType } from "@/features/chat/enums";
import type { ChatModelV2 } from "@/features/chat/records";
import { ApiInstance } from "@/services/http/ApiInstance";

export const getChatModelV2 = (params: { serviceType: ModelServiceType }) =>
  ApiInstance.TavioGen.get<{ models: ChatModelV2[] }>("/v2/chat-models", { params });
