import type { SearchTarget } from "@/features/search/records";

/** Most searched words. Each has results. */
export const popularWords: Record<SearchTarget, string[]> = {
  all: ["북부 대공", "천마", "편의점", "구미호", "힐링", "던전", "동거", "유령", "밥상", "시간여행"],
  female: ["북부 대공", "악녀", "계약결혼", "카시안", "구미호", "첫사랑", "황후", "온실", "재회", "다정"],
  male: ["천마", "헌터", "던전", "화산파", "용사", "벨리알", "S급", "무림맹", "복수", "우주"],
};

/** By user id, newest first. */
export const recentWords: Record<string, string[]> = {
  "user-jiu": ["카시안", "궁중", "밤하늘서점", "돈가스 나오는 날"],
};
