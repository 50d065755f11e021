import type { AppParamList } from "@/services/navigation/routes";

export type ChatModeChoice = AppParamList["ChatDefaultModeScreen"]["chatModels"][number];

/** An option needs a text for its value; this one stands for the id null. */
export const CREATOR_RECOMMENDED_SENTINEL = "__CREATOR_RECOMMENDED__";

export const toOptionValue = (chatModelId?: string | null): string | undefined =>
  chatModelId === null ? CREATOR_RECOMMENDED_SENTINEL : chatModelId;

export const toChatModelId = (value: string): string | null =>
  value === CREATOR_RECOMMENDED_SENTINEL ? null : value;

/** A chat mode as the sheet of modes lists it. */
export const toSelectOption = (model: ChatModeChoice) => ({
  ...model,
  _id: model._id ?? CREATOR_RECOMMENDED_SENTINEL,
});
