import type { UserNote } from "@/features/chat/records";
import type { World } from "../../world";

const USUAL = 10;

/** What an extended note adds to the price of each answer: what the operator has set, and the app shows. */
export function getNoteSurcharge({ operator }: Pick<World, "operator">, { isExtend }: UserNote): number {
  if (!isExtend) return 0;
  const { isOn = false, payload } = operator.state.flags["contents-fe-usernote"] ?? {};
  const quantity = isOn ? Number(Object(payload).pebbitQuantity) : USUAL;
  return Number.isInteger(quantity) && quantity >= 0 ? quantity : USUAL;
}
