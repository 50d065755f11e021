import { readUsernotePayload } from "@/lib/userNote";
import type { World } from "../../world";

/** What an operator has set for extended user notes, as the app reads it too. */
export function getNoteTerms({ operator }: Pick<World, "operator">) {
  const { isOn = false, hasNoVariant, payload } = operator.state.flags["contents-fe-usernote"] ?? {};
  return readUsernotePayload(isOn && !hasNoVariant ? payload : undefined);
}
