/*
 * Checks the output settings of a request and keeps two fields of each; one unknown model or
 * multiplier refuses the whole list.
 */
import type { MaxOutputSetting } from "@/features/chat/records";
import { OUTPUT_SCALE } from "@/lib/prices";
import { refuse } from "../../core/HttpError";
import { findChatModel } from "../../seed/chatModels";

/** How long the answers of each mode may be. */
export function readMaxOutput(settings: unknown): MaxOutputSetting[] {
  if (!Array.isArray(settings)) throw refuse("최대 출력량을 확인해 주세요");
  return settings.map((setting) => {
    // Object() turns null or undefined into an empty object, so such an entry is refused below
    // instead of failing here.
    const { chatModelId, maxOutputMultiplier } = Object(setting);
    if (!findChatModel(chatModelId) || !Object.hasOwn(OUTPUT_SCALE, maxOutputMultiplier))
      throw refuse("최대 출력량을 확인해 주세요");
    return { chatModelId, maxOutputMultiplier };
  });
}
