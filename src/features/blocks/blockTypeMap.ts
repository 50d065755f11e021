/*
 * Maps block categories to the Korean labels shown to users.
 */
import type { BlockCategory } from "./records";

export const blockTypeMap: Record<BlockCategory, string> = {
  story: "스토리",
  character: "캐릭터",
  profile: "제작자",
  tag: "해시태그",
};
