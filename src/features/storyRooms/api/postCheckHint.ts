/*
 * Posts to a hint's check path without a body; `HintParams` also serves the dismiss call, which
 * takes the same ids.
 */
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export type HintParams = { chatId: string; hintId: string };

/** The reader has seen the hint. */
export const postCheckHint = ({ chatId, hintId }: HintParams) =>
  ApiInstance.TavioGen.post<unknown>(apiPath`/v3/chats/${chatId}/endings/hints/${hintId}/check`);
