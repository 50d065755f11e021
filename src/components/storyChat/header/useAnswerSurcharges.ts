/*
 * Builds the text about extra prices: a line for an extended user note, then one for each output
 * setting that can raise the price of its chat mode. Settings are matched to the given models by
 * id, and the lines are joined with newlines.
 */
import { josa } from "es-hangul";
import type { ChatModel } from "@/features/chat/records";
import { useGetUsernotePayload } from "@/features/chat/useGetUsernotePayload";
import type { ChatRoomInfo } from "@/features/storyRooms/records";
import { getLongestAnswer } from "@/lib/answerPrice";

/** What the room's own settings add to the prices of its chat modes; nothing when they add nothing. */
export function useAnswerSurcharges(chat: ChatRoomInfo | undefined, models: ChatModel[]): string | undefined {
  const { pebbitQuantity } = useGetUsernotePayload();
  const longer = (chat?.maxOutputSettings ?? []).flatMap(({ chatModelId, maxOutputMultiplier }) => {
    const model = models.find(({ _id, deletedAt }) => _id === chatModelId && !deletedAt);
    // A setting adds no line if its model is absent from the list, deleted or without maxOutput;
    // flatMap drops the empty array.
    if (!model?.maxOutput) return [];
    const { pebbits } = getLongestAnswer(model, maxOutputMultiplier);
    return maxOutputMultiplier === "default" || !model.maxOutput.pebbitPer100Token
      ? []
      : [`${josa(model.name, "으로/로")} 긴 답변을 받으면 최대 ${pebbits}개`];
  });
  // Without an extended note the first entry is falsy and filtered out. If no line is left, the
  // empty join becomes undefined.
  const lines = [
    chat?.story.userNote?.isExtend && `유저 노트 확장: 메시지당 ${pebbitQuantity}개 추가`,
    ...longer,
  ];
  return lines.filter(Boolean).join("\n") || undefined;
}
