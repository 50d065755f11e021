import type { ChatMessage } from "@/features/storyRooms/records";
import type { World } from "../../world";
import { createEpilogues, presentEpilogue } from "./createEpilogues";

/** An answer with the ending that it led to, as that stands now. */
export function presentMessage(world: World, message: ChatMessage): ChatMessage {
  const epilogue = world.part(createEpilogues).get(message.endingInfo?.epilogue?._id ?? "");
  if (!epilogue) return message;
  return {
    ...message,
    endingInfo: { isReached: true, epilogue: presentEpilogue(epilogue) },
    customEndingCardRequestId: epilogue.requestId,
  };
}
