/*
 * Turns the payload of a feature flag into what a closable alert needs. Values that aren't text
 * become empty strings, and the alert is enabled only with a title whose id hasn't been closed.
 */
import { jsonParseSafely } from "@/lib/value";
import { UNLEASH_TOGGLE_KEY, useVariant } from "@/services/flags/flags";
import { useServiceErrorAlertStore } from "./useServiceErrorAlertStore";

/** Written by hand while something is broken: any field may be missing or of another kind. */
type Payload = { app?: { id?: unknown; label?: unknown; title?: unknown } | null } | null;

const toText = (value: unknown) => (typeof value === "string" ? value : "");

export function useServiceErrorAlert() {
  const { enabled, payload } = useVariant(UNLEASH_TOGGLE_KEY.SERVICE_ERROR_ALERT);
  const { blockedIds, addBlockedId } = useServiceErrorAlertStore();
  const announcement = jsonParseSafely<Payload>(payload?.value)?.app;
  // The ids 7 and "7" both become "7". A missing id becomes "0".
  const id = String(announcement?.id || 0);
  const label = toText(announcement?.label);
  const text = toText(announcement?.title);
  // Without a label the title moves up into its place and the description stays empty, so the text
  // doesn't appear twice.
  return {
    isEnabled: enabled && text !== "" && !blockedIds.includes(id),
    title: label || text,
    description: label && text,
    handlePressClose: () => addBlockedId(id),
  };
}
