/*
 * Fetches the chat models of one service type from the v2 endpoint, with the type as a query
 * parameter.
 */
import { ApiInstance } from "@/services/http/ApiInstance";
import type { ModelServiceType } from "./enums";
import type { ChatModelV2 } from "./records";

export const getChatModelV2 = (params: { serviceType: ModelServiceType }) =>
  ApiInstance.TavioGen.get<{ models: ChatModelV2[] }>("/v2/chat-models", { params });
