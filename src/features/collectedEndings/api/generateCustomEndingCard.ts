import { apiPath } from "@/services/http/apiPath";
import { placeOrder } from "@/services/http/placeOrder";

type Target = { storyId: string; epilogueId: string };

export const getCustomCardPath = ({ storyId, epilogueId }: Target) =>
  apiPath`/story-endings/stories/${storyId}/epilogues/${epilogueId}/ending-cards/custom`;

/** Has a card made for an epilogue, and pays for it. */
export const generateCustomEndingCard = ({ shownPrice, ...target }: Target & { shownPrice: number }) =>
  placeOrder<{ requestId: string }>({
    service: "TavioGen",
    url: getCustomCardPath(target),
    data: { shownPrice: String(shownPrice) },
  });
