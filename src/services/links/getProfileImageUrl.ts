/*
 * Picks one address for a profile picture: animated if wanted, then w600, w200, the original and
 * finally the default.
 */
import type { ImageSet } from "@/lib/ImageSet";
import { DEFAULT_CHARACTER_IMAGE_URL } from "./images";

type Options = { profileImage?: ImageSet | null; useGif?: boolean };

export function getProfileImageUrl({ profileImage, useGif = true }: Options): string {
  // `||` passes over empty strings too, which `??` would keep.
  const animated = useGif ? profileImage?.gif600 || profileImage?.gif : undefined;
  return (
    animated ||
    profileImage?.w600 ||
    profileImage?.w200 ||
    profileImage?.origin ||
    DEFAULT_CHARACTER_IMAGE_URL
  );
}
