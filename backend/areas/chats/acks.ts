import type { SocketAck } from "@/features/chat/records";

/** Of an answer that broke off by no rule of the room. */
export const UNWRITTEN = "답변을 쓰지 못했어요";

export const success = (data?: unknown): SocketAck => ({ result: "success", data });

export const failure = (statusCode: number, message: string, errorDetail?: string): SocketAck => ({
  result: "fail",
  error: { statusCode, message, errorDetail },
});

export const STOPPED = failure(409, "중단했어요");
