import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";
import { requestOnce } from "@/services/http/requestOnce";

type Order = { storyId: string; epilogueId: string; shownPrice: number; seen?: unknown };

/** Has a card made for an epilogue, and pays for it. */
export const generateCustomEndingCard = ({ storyId, epilogueId, seen, shownPrice }: Order) =>
  requestOnce<{ requestId: string }>(ApiInstance.TavioGen, {
    url: apiPath`/story-endings/stories/${storyId}/epilogues/${epilogueId}/ending-cards/custom`,
    seen,
    shownPrice,
    isOrder: true,
  });
