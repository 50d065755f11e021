import type { BadgeRank } from "@/features/userProfile/records";

type WornBadge = { picture: string; rank: BadgeRank; title: string; colors?: string[]; description: string };

/** The badges that readers and authors wear beside their names, by their ids. */
export const wornBadges: Record<string, WornBadge> = {
  minto: {
    picture: "talk_ssr",
    rank: "SSR",
    title: "만 마디 수다왕",
    colors: ["#FF4D83", "#FFD6E2"],
    description: "대화 1만 번을 채웠어요",
  },
  ropan: { picture: "ending_sr", rank: "SR", title: "결말 수집가", description: "결말 50개를 모았어요" },
  yagan: { picture: "night_r", rank: "R", title: "새벽 올빼미", description: "새벽에 서른 번 찾아왔어요" },
  bokja: {
    picture: "attendance_r",
    rank: "R",
    title: "개근 여사",
    description: "한 달을 하루도 빼지 않았어요",
  },
  wollu: { picture: "like_n", rank: "N", title: "하트 한 줌", description: "좋아요 100번을 눌렀어요" },
  haneul: {
    picture: "write_sr",
    rank: "SR",
    title: "느린 만년필",
    description: "이야기 세 편을 끝까지 썼어요",
  },
};
