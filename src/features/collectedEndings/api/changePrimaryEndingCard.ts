import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

/** Has another card stand for the epilogue. */
export const changePrimaryEndingCard = (epilogueId: string, endingCardId: string) =>
  ApiInstance.Tavio.post<void>(apiPath`/collected-endings/epilogues/${epilogueId}/ending-cards/primary`, {
    endingCardId,
  });
