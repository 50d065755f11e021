/** What an uploaded picture is for. */
export const UploadServiceType = {
  ARPG: "arpg",
  PROFILE: "profile",
  STORY: "story",
  PARTYCHAT: "partyChat",
  IMAGE_VARIATION: "imageVariation",
  CHARACTER_REPORT: "characterReport",
  STORY_REPORT: "storyReport",
  PARTYCHAT_REPORT: "partyChatReport",
  STORY_SERIES_THUMBNAIL: "storySeriesThumbnail",
  STORY_SERIES_HEADER_IMAGE: "storySeriesHeaderImage",
} as const;
/**
 * Derived from the values, so an entry added above widens it too. Without `as const` it would be
 * plain `string`.
 */
export type UploadServiceType = (typeof UploadServiceType)[keyof typeof UploadServiceType];
