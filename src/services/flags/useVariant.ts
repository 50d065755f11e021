import { type Toggle, useTogglesStore } from "./useTogglesStore";

const OFF: Toggle = { name: "disabled", enabled: false, feature_enabled: false };

/**
 * A toggle with its variant, by the name on the server: `useVariant(UNLEASH_TOGGLE_KEY.USERNOTE)`. The payload
 * is whatever an operator typed: read it with `jsonParseSafely` and a default.
 */
export const useVariant = (toggleName: string): Toggle =>
  useTogglesStore(({ toggles }) => toggles[toggleName] ?? OFF);
