import type { ChatModel } from "@/features/chat/records";
import { type AnswerPrice, getAnswerPrice } from "@/lib/answerPrice";
import type { World } from "../../world";
import { getNoteTerms } from "./getNoteTerms";

/** What the next answer costs in a room, as the app reckons it too. */
export const getRoomPrice = (
  world: Pick<World, "operator">,
  model: ChatModel,
  room: Parameters<typeof getAnswerPrice>[1],
): AnswerPrice => getAnswerPrice(model, room, getNoteTerms(world).pebbitQuantity);
