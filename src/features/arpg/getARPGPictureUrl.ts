/*
 * Prefixes the configured image host; `path` must bring its own leading slash.
 */
import { ENV } from "@/platform/env";

export const getARPGPictureUrl = (path: string) => `${ENV.IMAGE_URL}${path}`;
