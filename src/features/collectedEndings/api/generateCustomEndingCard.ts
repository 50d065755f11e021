import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

/** Has a card made for an epilogue, and pays for it. */
export const generateCustomEndingCard = ({ storyId, epilogueId }: { storyId: string; epilogueId: string }) =>
  ApiInstance.TavioGen.post<{ requestId: string }>(
    apiPath`/story-endings/stories/${storyId}/epilogues/${epilogueId}/ending-cards/custom`,
  );
