/*
 * Posts a base64 picture together with its purpose and gives back the service's answer, typed as
 * holding the picture's `url`.
 */
import { ApiInstance } from "./http/ApiInstance";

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
 * Shares the object's name, so one import serves as both value and type.
 */
export type UploadServiceType = (typeof UploadServiceType)[keyof typeof UploadServiceType];

type Upload = {
  /** As base64. */
  image: string;
  serviceType: UploadServiceType;
  /** Only applies to images in reports. */
  skipModeration: boolean;
};

/** Without retries, because each may take a minute. */
export const UPLOAD_OPTIONS = { timeout: 60_000, connectionRetries: Number.POSITIVE_INFINITY };

/**
 * The options start the retry count at infinity, so `retries >= maxRetry` in
 * `createConnectionRetry` holds at the first error.
 */
export const postCommonImageUpload = (upload: Upload) =>
  ApiInstance.Tavio.post<{ url: string }>("/common/image-upload", upload, UPLOAD_OPTIONS);
