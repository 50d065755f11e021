/*
 * Builds the gallery's click loggers once at module level, so the hook returns the same object on
 * each render.
 */
import { Analytics } from "@/services/analytics/Analytics";

/**
 * The caller's properties are spread last and can override both defaults.
 */
const log = (name: string) => (properties: object) =>
  Analytics.logEvent(name, { feature_name: "story_ending", is_for_funnel: false, ...properties });

const logger = {
  logClickEndingGalleryItem: log("click_ending_gallery_item"),
  logClickEndingGalleryPreview: log("click_ending_gallery_preview"),
};

/** The events of ending galleries. */
export const useChatCollectedEndingsLogger = () => logger;
