/*
 * Fetches a single story by the id placed in the path.
 */
import type { Story } from "@/features/content/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export const getStory = (storyId: string) => ApiInstance.Tavio.get<Story>(apiPath`/stories/${storyId}`);
