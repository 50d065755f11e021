import { jsonParseSafely } from "@/lib/value";
import { UNLEASH_TOGGLE_KEY, type UnleashKey } from "./UNLEASH_TOGGLE_KEY";
import { useVariant } from "./useVariant";

/** Each client of the service has its own switch in the payload. */
type Switches = { app: boolean; web: boolean };

const DEFAULT_SWITCHES: Switches = { app: true, web: false };

export function useAppFeatureFlag({ unleashKey }: { unleashKey: UnleashKey }): boolean {
  const { enabled, payload } = useVariant(UNLEASH_TOGGLE_KEY[unleashKey]);
  const switches = jsonParseSafely<Switches | null>(payload?.value, DEFAULT_SWITCHES);
  return enabled && switches?.app === true;
}
