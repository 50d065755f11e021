import type { PartyChatPage } from "@/features/partyChat/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import type { CursorParams } from "@/services/query/pagedQueries";

/** Public parties; `genreIds` are joined by commas. */
export const getPartyChats = (params: CursorParams & { genreIds?: string }) =>
  ApiInstance.TavioGen.get<PartyChatPage>("/party-chats", { params });
