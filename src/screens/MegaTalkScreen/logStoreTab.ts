/*
 * Reports which store tab is seen to the analytics services. The purchase tab sends three events,
 * the free tab one, and the auto-purchase tab between them none.
 */
import { AirbridgeController } from "@/services/analytics/AirbridgeController";
import { Analytics } from "@/services/analytics/Analytics";
import { ANALYTICS_TOOL } from "@/services/analytics/constants";
import { CHARGE, FREE } from "./storeTabs";

export const STORE_EVENT = {
  feature_name: "character",
  screen_name: "MegaTalkScreen",
  service_detail: "pebbit",
} as const;

/** A tab of the store is seen. */
export function logStoreTab(index: number, { from, quantity }: { from?: string; quantity: number }) {
  // An empty source counts as missing too, hence the fallback with || and not ??.
  const action = from || "deeplink";
  if (index === CHARGE) {
    // The tool list limits this event to Firebase; Airbridge gets its own product view next.
    Analytics.logEvent("view_item", { action }, [ANALYTICS_TOOL.FIREBASE]);
    AirbridgeController.trackEvent("airbridge.ecommerce.product.viewed", { action });
    Analytics.logEvent("expose_pebbit_purchase_list", { ...STORE_EVENT, megatalk_count: quantity });
  }
  if (index === FREE) Analytics.logEvent("expose_pebbit_mission_list", STORE_EVENT);
}
