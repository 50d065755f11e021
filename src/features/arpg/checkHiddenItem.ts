import { HIDDEN_ITEM_DESCRIPTION } from "@/lib/arpg/constants";
import type { ARPGOption, ARPGOptionKind } from "./records/game";

/** A hidden brood or class can't be picked by hand; only chance brings it. */
export function checkHiddenItem(kind: ARPGOptionKind, option: ARPGOption): boolean {
  const text = kind === "brood" ? option.passiveSkillDescription : option.description;
  return text !== undefined && (text === HIDDEN_ITEM_DESCRIPTION || option.isHiddenOpen);
}
