/*
 * Builds the addresses of the pictures for works from one shared pattern, once when the module
 * loads.
 */
import { ENV } from "@/platform/env";

/**
 * Takes the bare name without its extension: "banned" ends in /works/banned.webp.
 */
const getImageUrl = (name: string) => `${ENV.IMAGE_URL}/tavio/graphics/works/${name}.webp`;

export const BANNED_WORK_IMAGE_URL = getImageUrl("banned");

/** Pictures of the originals programme. */
export const ORIGINALS_IMAGE_URL = {
  PURCHASE: getImageUrl("originals_purchase"),
  GUARANTEE: getImageUrl("originals_guarantee"),
  APPROVED: getImageUrl("originals_approved"),
  REJECTED: getImageUrl("originals_rejected"),
} as const;

export const MY_CONTENT_LIST_EMPTY_IMAGE_SOURCE = getImageUrl("empty_content");
