import type { ImageSet } from "@/lib/ImageSet";

export const BlockCategory = {
  STORY: "story",
  CHARACTER: "character",
  PROFILE: "profile",
  TAG: "tag",
} as const;
export type BlockCategory = (typeof BlockCategory)[keyof typeof BlockCategory];

/** What somebody has blocked: a work, an author or a hashtag, which has a name only. */
export type BlockedItem = {
  blockId: string;
  name: string;
  displayImage?: ImageSet;
  portraitImage?: ImageSet;
  original?: { isOriginal?: boolean };
};
