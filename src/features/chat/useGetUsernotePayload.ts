/*
 * Reads the user note settings from a feature flag. When the flag is off its payload is ignored,
 * and `readUsernotePayload` gets undefined.
 */
import { readUsernotePayload, type UsernotePayload } from "@/lib/userNote";
import { UNLEASH_TOGGLE_KEY, useVariant } from "@/services/flags/flags";

export function useGetUsernotePayload(): UsernotePayload {
  const { enabled, payload } = useVariant(UNLEASH_TOGGLE_KEY.USERNOTE);
  return readUsernotePayload(enabled ? payload?.value : undefined);
}
