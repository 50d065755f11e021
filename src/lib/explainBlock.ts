import type { OwnBlock } from "@/features/content/records";

const WORKS: Record<OwnBlock["type"], string> = {
  story: "스토리예요",
  character: "캐릭터예요",
  profile: "제작자의 작품이에요",
  tag: "해시태그가 있는 작품이에요",
};

/** Why a work is closed to somebody who has blocked it. */
export const explainBlock = ({ type }: OwnBlock): string => `내가 차단한 ${WORKS[type]}`;
