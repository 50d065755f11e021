import type { SocketAck } from "@/features/chat/records";

export const success = (data?: unknown): SocketAck => ({ result: "success", data });

export const failure = (statusCode: number, message: string, errorDetail?: string): SocketAck => ({
  result: "fail",
  error: { statusCode, message, errorDetail },
});
