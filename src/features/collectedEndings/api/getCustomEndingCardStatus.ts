/*
 * Asks once how far an ordered card is. The request id comes from the answer to the order, and
 * repeating the question is up to the caller.
 */
import type { CustomEndingCardStatus } from "@/features/collectedEndings/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export type CustomEndingCardRequest = { epilogueId: string; requestId: string };

export const getCustomEndingCardStatus = ({ epilogueId, requestId }: CustomEndingCardRequest) =>
  ApiInstance.TavioGen.get<CustomEndingCardStatus>(
    apiPath`/story-endings/epilogues/${epilogueId}/ending-cards/custom/${requestId}`,
  );
