/*
 * Builds the acknowledgements for socket requests and holds the checks that chats share.
 * `checkRequest` returns its refusals as acknowledgements, whereas `readEditedMessage` throws, so
 * their callers have to handle errors differently.
 */
import type { ChatModel, SocketAck } from "@/features/chat/records";
import { isEmptyMessage } from "@/lib/markdownText";
import { refuse } from "../../core/HttpError";
import type { World } from "../../world";

export const ANSWER_FAILED_TEXT = "답변을 쓰지 못했어요";

export const success = (data?: unknown): SocketAck => ({ result: "success", data });

export const failure = (statusCode: number, message: string, errorDetail?: string): SocketAck => ({
  result: "fail",
  error: { statusCode, message, errorDetail },
});

export const STOPPED = failure(409, "중단했어요");

export const MESSAGE_LENGTH = 2000;

type Request = {
  model: ChatModel | undefined;
  /** Another answer is being written. */
  isBusy: boolean;
  /** The user sends a message. */
  isSent: boolean;
  message?: string;
};

/** Returns the model that answers, or an error. */
export function checkRequest(
  { operator }: World,
  { model, isBusy, isSent, message }: Request,
): ChatModel | SocketAck {
  // Comes first, so a fault set by the operator wins even over a busy room or a withdrawn mode.
  const fault = operator.takeGenerationFault();
  if (fault) return failure(fault.statusCode, fault.message, fault.errorDetail);
  if (isBusy) return failure(409, "이미 답변을 쓰고 있어요");
  if (!model || model.deletedAt) return failure(410, "대화 모드가 종료되었어요");
  // Only a sent message must have content; the other actions may come without any.
  if (isSent && isEmptyMessage(message ?? "")) return failure(400, "메시지를 입력해 주세요");
  // Applies to any request that carries a text, sent or not. Exactly 2000 passes, 2001 is refused.
  if (message && message.length > MESSAGE_LENGTH)
    return failure(400, `${MESSAGE_LENGTH}자 이하로 입력해 주세요`);
  return model;
}

const ANSWER_LENGTH = 20_000;

export function readEditedMessage(text: unknown, isAnswer: boolean): string {
  if (typeof text !== "string" || isEmptyMessage(text)) throw refuse("내용을 입력해 주세요");
  // An answer may be ten times as long as a user's message: 20,000 against 2000.
  const maxLength = isAnswer ? ANSWER_LENGTH : MESSAGE_LENGTH;
  if (text.length > maxLength) throw refuse(`${maxLength}자 이하로 입력해 주세요`);
  return text;
}
