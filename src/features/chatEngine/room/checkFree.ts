import type { SocketAck } from "@/features/chat/records";

/**
 * Whether a message, or going on without one, costs nothing. Nobody pays for a cry for help, and the server alone hears
 * one: it is asked before a question about money, or a shop, would stand in its way. Gives nothing when it hasn't
 * answered: `explain` has told why, and no price may be named.
 */
export async function checkFree(
  request: (event: string, payload: object) => Promise<SocketAck>,
  explain: (error: NonNullable<SocketAck["error"]>) => void,
  message?: string,
): Promise<boolean | undefined> {
  const { data, error } = await request("checkFree", { message });
  if (error) explain(error);
  return (data as { isFree: boolean } | undefined)?.isFree;
}
