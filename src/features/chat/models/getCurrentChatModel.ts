import type { ChatModel } from "@/features/chat/records";

/** The room's chat mode, else what replaces it, else the first on offer. */
export const getCurrentChatModel = (
  models: ChatModel[],
  { chatModelId, replacementChatModelId }: { chatModelId: string; replacementChatModelId?: string },
): ChatModel | undefined =>
  models.find(({ _id }) => _id === chatModelId) ??
  models.find(({ _id }) => _id === replacementChatModelId) ??
  models[0];
