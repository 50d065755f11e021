import { readUsernotePayload, type UsernotePayload } from "@/lib/userNote";
import { UNLEASH_TOGGLE_KEY } from "@/services/flags/UNLEASH_TOGGLE_KEY";
import { useVariant } from "@/services/flags/useVariant";

export function useGetUsernotePayload(): UsernotePayload {
  const { enabled, payload } = useVariant(UNLEASH_TOGGLE_KEY.USERNOTE);
  return readUsernotePayload(enabled ? payload?.value : undefined);
}
