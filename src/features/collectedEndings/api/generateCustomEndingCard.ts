import type { AxiosRequestConfig } from "axios";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export type CardTarget = { storyId: string; epilogueId: string };

/** Has a card made for an epilogue, and pays for it. */
export const generateCustomEndingCard = ({ storyId, epilogueId }: CardTarget, options?: AxiosRequestConfig) =>
  ApiInstance.TavioGen.post<{ requestId: string }>(
    apiPath`/story-endings/stories/${storyId}/epilogues/${epilogueId}/ending-cards/custom`,
    undefined,
    options,
  );
