/*
 * Fetches the chat models of one service type from the v3 endpoint, which also takes an optional
 * story id.
 */
import { ApiInstance } from "@/services/http/ApiInstance";
import type { ModelServiceType } from "./enums";
import type { ChatModel } from "./records";

export const getChatModelV3 = (params: { serviceType: ModelServiceType; storyId?: string }) =>
  ApiInstance.TavioGen.get<{ models: ChatModel[] }>("/v3/chat-models", { params });
