import type { SocketAck } from "@/features/chat/records";

/**
 * Whether a message, or going on without one, costs nothing. Nobody pays for a cry for help, and the server alone hears
 * one: it is asked before a question about money, or a shop, would stand in its way.
 */
export async function checkFree(
  request: (event: string, payload: object) => Promise<SocketAck>,
  message?: string,
): Promise<boolean> {
  const { data } = await request("checkFree", { message });
  return Object(data).isFree === true;
}
