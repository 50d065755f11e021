/*
 * Builds the analytics properties that describe a story and the loggers for clicks in ending
 * galleries. The two property builders differ in how they treat gaps: the gallery one leaves
 * missing values undefined, the other fills in empty strings and false, and adds the feature name
 * and funnel flag itself.
 */
import type { Story } from "@/features/content/records";
import { Analytics } from "@/services/analytics/Analytics";

/** Event properties of the story in the lists of collected endings. */
export const getGalleryProperties = (story?: Story, userUid?: string) => ({
  character_genre: story?.genre?.name,
  character_id: story?._id,
  character_name: story?.name,
  character_target: story?.target?.name,
  creator_id: story?.creator?.zorliUid,
  creator_name: story?.creator?.nickname,
  is_adult: story?.isAdult,
  is_owner: story !== undefined && story.creator?.zorliUid === userUid,
  prompt_category: story?.promptTemplate?.name,
});

/**
 * The caller's properties are spread last, so they can replace the two defaults.
 */
const log = (name: string) => (properties: object) =>
  Analytics.logEvent(name, { feature_name: "story_ending", is_for_funnel: false, ...properties });

/**
 * Made once for the module, so the hook returns the same object on every render and it is stable
 * in dependency lists.
 */
const logger = {
  logClickEndingGalleryItem: log("click_ending_gallery_item"),
  logClickEndingGalleryPreview: log("click_ending_gallery_preview"),
};

/** The events of ending galleries. */
export const useChatCollectedEndingsLogger = () => logger;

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
