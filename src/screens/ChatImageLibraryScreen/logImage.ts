/*
 * Sends an image event with the gallery's fixed fields; the caller names the event, and
 * `isCollected` becomes "unlocked" or "locked".
 */
import type { CollectedImage } from "@/features/collectedImages/records";
import { Analytics } from "@/services/analytics/Analytics";

export const logImage = (event: string, { id, isCollected }: CollectedImage, screenName: string) =>
  Analytics.logEvent(event, {
    feature_name: "image_gallery",
    image_id: id,
    image_type: isCollected ? "unlocked" : "locked",
    screen_name: screenName,
    service_detail: "tavio",
  });
