import { HIDDEN_ITEM_DESCRIPTION } from "@/lib/arpg/constants";
import type { ARPGOption, ARPGOptionKind } from "./records/game";

/** Hidden broods and classes can't be selected; only a random choice yields them. */
export function checkHiddenItem(kind: ARPGOptionKind, option: ARPGOption): boolean {
  const text = kind === "brood" ? option.passiveSkillDescription : option.description;
  return text !== undefined && (text === HIDDEN_ITEM_DESCRIPTION || option.isHiddenOpen);
}
