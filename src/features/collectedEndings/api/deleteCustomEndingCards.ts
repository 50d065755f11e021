/*
 * Deletes several custom cards of one epilogue in a single request, with their ids in the body.
 */
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export const deleteCustomEndingCards = (epilogueId: string, customEndingCardIds: string[]) =>
  ApiInstance.Tavio.post<void>(
    apiPath`/collected-endings/epilogues/${epilogueId}/ending-cards/batch-delete`,
    { customEndingCardIds },
  );
