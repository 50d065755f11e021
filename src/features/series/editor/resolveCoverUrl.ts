/*
 * Picks the image URL for a cover, preferring the portrait, and gives null when there is no image.
 */
import type { StorySeriesCover } from "@/features/series/records";
import { getProfileImageUrl } from "@/services/links/getProfileImageUrl";

export function resolveCoverUrl(cover?: StorySeriesCover | null): string | null {
  const image = cover?.portraitImage ?? cover?.profileImage;
  return image ? getProfileImageUrl({ profileImage: image }) : null;
}
