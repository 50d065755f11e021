import { ApiInstance } from "./http/ApiInstance";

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
export type UploadServiceType = (typeof UploadServiceType)[keyof typeof UploadServiceType];

type Upload = {
  /** The file's content as base64 text. */
  image: string;
  serviceType: UploadServiceType;
  /** Heeded for pictures in reports only. */
  skipModeration: boolean;
};

/** Never sent twice: the reader tries again rather than waiting for minutes. */
export const UPLOAD_OPTIONS = { timeout: 60_000, connectionRetries: Number.POSITIVE_INFINITY };

export const postCommonImageUpload = (upload: Upload) =>
  ApiInstance.Tavio.post<{ url: string }>("/common/image-upload", upload, UPLOAD_OPTIONS);
