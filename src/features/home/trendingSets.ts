/** New works by official authors, or by newcomers. */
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

/** Links may carry any type. */
export const resolveTrendingType = (type: string | undefined): keyof typeof trendingSets =>
  type === "non-creator" ? type : "creator";
