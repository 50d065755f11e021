import type { SocketAck } from "@/features/chat/records";

/** What became of a request that nobody has answered only the server knows. */
export const NO_ANSWER = {
  result: "fail",
  error: { statusCode: 0, message: "연결이 불안정해요.\n잠시 후 다시 시도해 주세요." },
} satisfies SocketAck;
