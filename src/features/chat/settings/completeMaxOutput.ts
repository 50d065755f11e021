import type { ChatModel, MaxOutputSetting } from "@/features/chat/records";

/** The settings with an entry for every chat mode, so that each can be changed. */
export const completeMaxOutput = (
  models: ChatModel[],
  settings: MaxOutputSetting[] = [],
): MaxOutputSetting[] => [
  ...settings,
  ...models
    .filter(({ _id }) => !settings.some(({ chatModelId }) => chatModelId === _id))
    .map(({ _id }): MaxOutputSetting => ({ chatModelId: _id, maxOutputMultiplier: "default" })),
];
