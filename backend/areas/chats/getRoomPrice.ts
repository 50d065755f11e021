import type { ChatModel } from "@/features/chat/records";
import { type AnswerPrice, getAnswerPrice, readNotePrice } from "@/lib/answerPrice";
import type { World } from "../../world";

/** What the next answer costs in a room, as the app reckons it too. */
export function getRoomPrice(
  { operator }: Pick<World, "operator">,
  model: ChatModel,
  room: Parameters<typeof getAnswerPrice>[1],
): AnswerPrice {
  const { isOn = false, hasNoVariant, payload } = operator.state.flags["contents-fe-usernote"] ?? {};
  return getAnswerPrice(model, room, readNotePrice(isOn && !hasNoVariant ? payload : undefined));
}
