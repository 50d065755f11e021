import { ENV } from "@/platform/env";

const picture = (name: string) => `${ENV.IMAGE_URL}/tavio/graphics/works/${name}.webp`;

export const BANNED_WORK_IMAGE_URL = picture("banned");

/** The originals programme: what it pays, and how an application ended. */
export const ORIGINALS_IMAGE_URL = {
  PURCHASE: picture("originals_purchase"),
  GUARANTEE: picture("originals_guarantee"),
  APPROVED: picture("originals_approved"),
  REJECTED: picture("originals_rejected"),
} as const;

export const MY_CONTENT_LIST_EMPTY_IMAGE_SOURCE = `${ENV.IMAGE_URL}/tavio/graphics/works/empty_content.webp`;
