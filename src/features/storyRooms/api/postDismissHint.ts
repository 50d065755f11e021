import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";
import type { HintParams } from "./postCheckHint";

/** The reader doesn't want the hint again. */
export const postDismissHint = ({ chatId, hintId }: HintParams) =>
  ApiInstance.TavioGen.post<unknown>(apiPath`/v3/chats/${chatId}/endings/hints/${hintId}/dismiss`);
