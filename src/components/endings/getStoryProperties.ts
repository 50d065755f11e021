import type { Story } from "@/features/content/records";

/** What events about endings tell of their story. */
export const getStoryProperties = (story?: Story, readerUid?: string) => ({
  character_genre: story?.genre?.name ?? "",
  character_id: story?._id ?? "",
  character_name: story?.name ?? "",
  character_target: story?.target?.name ?? "",
  creator_id: story?.creator?.zorliUid ?? "",
  creator_name: story?.creator?.nickname ?? "",
  feature_name: "story_ending",
  is_adult: story?.isAdult ?? false,
  is_for_funnel: false,
  is_owner: story !== undefined && story.creator?.zorliUid === readerUid,
  prompt_category: story?.promptTemplate?.name ?? "",
});
