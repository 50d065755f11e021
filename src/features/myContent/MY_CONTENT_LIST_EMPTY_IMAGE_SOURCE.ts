/*
 * Builds the picture's address once, when the module loads, from ENV.IMAGE_URL.
 */
import { ENV } from "@/platform/env";

export const MY_CONTENT_LIST_EMPTY_IMAGE_SOURCE = `${ENV.IMAGE_URL}/tavio/graphics/works/empty_content.webp`;
