/*
 * Asks the server for a story's share link, wrapped as shareUrl.
 */
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export const getStoryShareLink = (storyId: string) =>
  ApiInstance.Tavio.get<{ shareUrl: string }>(apiPath`/stories/${storyId}/share-url`);
