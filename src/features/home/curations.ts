import type { SafetyFilter } from "@/features/content/records";

/** Unknown filters of a link are ignored. */
export function toSafetyFilter(filter: string | undefined): SafetyFilter {
  if (filter === "isAdultOnly") return { isAdultOnly: true };
  return filter === "isSafetyOnly" ? { isSafetyOnly: true } : {};
}

/** New works by certified or by new creators. */
export const trendingSets = {
  creator: {
    setType: "trending_creator",
    storyTitle: "공식 크리에이터들의 신작",
    characterTitle: "공식 크리에이터들의 뜨거운 신작",
  },
  "non-creator": {
    setType: "trending_non_creator",
    storyTitle: "떠오르는 신예 창작자들",
    characterTitle: "떠오르는 신예 창작자들",
  },
};

/** Links can contain any type. */
export const resolveTrendingType = (type: string | undefined): keyof typeof trendingSets =>
  type === "non-creator" ? type : "creator";
