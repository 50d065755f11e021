/*
 * Builds the address of the default party image from the configured image host.
 */
import { ENV } from "@/platform/env";

export const DEFAULT_PARTY_PROFILE_IMAGE_URL = `${ENV.IMAGE_URL}/tavio/graphics/partychat/default_profile.webp`;
