import type { SocketAck } from "@/features/chat/records";
import { NO_LINE } from "@/lib/NO_LINE";

/** What became of a request that nobody has answered only the server knows. */
export const NO_ANSWER = {
  result: "fail",
  error: { statusCode: 0, message: NO_LINE },
} satisfies SocketAck;
