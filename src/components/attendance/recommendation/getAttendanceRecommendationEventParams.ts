/*
 * Maps a recommended item to the parameters that impression and click events share, so both
 * describe a story alike.
 */
import type { RecommendedItem } from "./RecommendedItem";

/**
 * A story without a genre yields an undefined `character_genre`.
 */
export const getAttendanceRecommendationEventParams = ({ impId, story, title }: RecommendedItem) => ({
  character_genre: story.genre?.name,
  character_id: story._id,
  character_name: story.name,
  feature_name: "character",
  gendone_count: story.paidMessageCount,
  imp_id: impId,
  is_for_funnel: true,
  last_gendone_at: story.messagedAt,
  service_detail: "pebbit",
  title,
});
