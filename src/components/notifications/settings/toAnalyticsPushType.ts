/**
 * Maps "tasteRecommendation" to the name analytics uses and returns other types unchanged.
 */
export const toAnalyticsPushType = (type: string) =>
  type === "tasteRecommendation" ? "taste_setting" : type;
