import type { Story } from "@/features/content/records";

/** Event properties of an ending's story. */
export const getStoryProperties = (story?: Story, userUid?: string) => ({
  character_genre: story?.genre?.name ?? "",
  character_id: story?._id ?? "",
  character_name: story?.name ?? "",
  character_target: story?.target?.name ?? "",
  creator_id: story?.creator?.zorliUid ?? "",
  creator_name: story?.creator?.nickname ?? "",
  feature_name: "story_ending",
  is_adult: story?.isAdult ?? false,
  is_for_funnel: false,
  is_owner: story !== undefined && story.creator?.zorliUid === userUid,
  prompt_category: story?.promptTemplate?.name ?? "",
});
