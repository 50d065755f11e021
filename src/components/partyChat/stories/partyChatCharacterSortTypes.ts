import type { PartyChatCharacterSortType } from "@/features/partyChat/records";

const mostTalked: PartyChatCharacterSortType = {
  name: "대화 많은 순",
  value: "partyChatMessageCount.desc",
};

/** The orders of the stories that parties play; the first one unless told otherwise. */
export const partyChatCharacterSortTypes: [PartyChatCharacterSortType, ...PartyChatCharacterSortType[]] = [
  mostTalked,
  { name: "좋아요 많은 순", value: "likeCount.desc" },
  { name: "최신순", value: "createdAt.desc" },
];
