import type { ImageSet } from "@/lib/ImageSet";

export const BlockCategory = {
  STORY: "story",
  CHARACTER: "character",
  PROFILE: "profile",
  TAG: "tag",
} as const;
export type BlockCategory = (typeof BlockCategory)[keyof typeof BlockCategory];

/** A blocked work, author or hashtag. Hashtags have no images. */
export type BlockedItem = {
  blockId: string;
  name: string;
  displayImage?: ImageSet;
  portraitImage?: ImageSet;
  original?: { isOriginal?: boolean };
};
