import { findChatModel } from "../../seed/chatModels";
import type { ChatRoom } from "./createChats";
import { OUTPUT_SCALE } from "./OUTPUT_SCALE";

const BAND = 100;

/** What an answer costs beyond its mode's price: each begun band of tokens past the usual length, if more is allowed. */
export function getOutputSurcharge({ chatModelId, maxOutputSettings }: ChatRoom, content: string): number {
  const model = findChatModel(chatModelId);
  const setting = maxOutputSettings.find((each) => each.chatModelId === chatModelId);
  if (!model || !setting) return 0;
  const { defaultMaxOutput, pebbitPer100Token } = model.maxOutput;
  // The storyteller counts a letter as a token.
  const tokens = Math.min(content.length, defaultMaxOutput * OUTPUT_SCALE[setting.maxOutputMultiplier]);
  return Math.max(0, Math.ceil((tokens - defaultMaxOutput) / BAND)) * pebbitPer100Token;
}
