import type { ChatModel, SocketAck } from "@/features/chat/records";
import { isEmptyMessage } from "@/lib/markdownText";
import type { World } from "../../world";
import { failure } from "./acks";

export const MESSAGE_LENGTH = 2000;

type Request = {
  /** The mode that is to answer, if there is such a one. */
  model: ChatModel | undefined;
  isBusy: boolean;
  /** Missing when the story or the character is to go on by itself. */
  message?: string;
  isSent: boolean;
};

/** The mode that answers a room's request, or why there is no answer, whatever the kind of chat. */
export function checkRequest(
  { operator }: World,
  { model, isBusy, isSent, message }: Request,
): ChatModel | SocketAck {
  const fault = operator.takeGenerationFault();
  if (fault) return failure(fault.statusCode, fault.message, fault.errorDetail);
  if (isBusy) return failure(409, "이미 답변을 쓰고 있어요");
  if (!model || model.deletedAt) return failure(410, "대화 모드가 종료되었어요");
  if (isSent && isEmptyMessage(message ?? "")) return failure(400, "메시지를 입력해 주세요");
  if (message && message.length > MESSAGE_LENGTH)
    return failure(400, `${MESSAGE_LENGTH}자 이하로 입력해 주세요`);
  return model;
}
