import { UNLEASH_TOGGLE_KEY } from "@/services/flags/UNLEASH_TOGGLE_KEY";
import { useVariant } from "@/services/flags/useVariant";
import { resolveSignInBase } from "@/services/links/signInPages";

/** The address of the sign-in pages, without a final "/". */
export function useSSOWebviewURL(): string {
  const { payload } = useVariant(UNLEASH_TOGGLE_KEY.SSO_URL);
  return resolveSignInBase(payload?.value);
}
